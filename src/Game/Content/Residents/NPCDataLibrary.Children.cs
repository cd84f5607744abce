namespace CoreGame;

/// How the child can look: by gender, stage and clothes. The child of a ghost is pale.
public sealed partial class NPCDataLibrary
{
    private static readonly Dictionary<string, childData> children = Children().ToDictionary(child => child.Name, child => child.Look);

    private static IEnumerable<(string Name, childData Look)> Children()
    {
        foreach (var gender in (genderEnum[])[genderEnum.female, genderEnum.male])
        {
            for (var stage = growthStageEnum.Baby; stage <= growthStageEnum.Big; stage++)
            foreach (var ghost in (string[])["", "tuyul_"])
            {
                var (name, small) = ($"{ghost}{gender}{stage}", stage < growthStageEnum.Small);
                yield return (name, Child(name, small || ghost != "" ? "" : "/night"));
                yield return (name + "School", Child(small ? name : name + "/school"));
            }
            yield return ($"stroller{gender}", Child($"stroller{gender}"));
            yield return ($"stroller{gender}Tuyul", Child($"stroller{gender}Tuyul"));

            childData Child(string look, string asleep = "") => new()
            {
                gender = gender,
                growth = Enum.GetValues<growthStageEnum>().FirstOrDefault(s => look.Contains(s.ToString()), growthStageEnum.Baby),
                image = $"child/{look}",
                gameObj = $"child/{look}",
                sleepGameObj = $"child/{look}{asleep}",
            };
        }
    }
}
