// There is one running program in a process, so tests take turns
[assembly: CollectionBehavior(DisableTestParallelization = true)]
