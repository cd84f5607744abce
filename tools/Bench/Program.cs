using Tirovan.Tools;

// The first frame counts from the start of the program, so it comes before everything else
FirstFrame.Measure();
Frames.Measure("area01", people: 30);
Loading.Measure();
