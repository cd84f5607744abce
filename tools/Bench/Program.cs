using Tirovan.Tools;

// The first frame counts from the start of the program, so it comes before everything else
FirstFrame.Measure();
Frames.Measure("area01", people: 30);
SceneChanges.Measure("kampungHalaman", "bojongLima_outdoorKiri", "area01", "inside_gudangPakRT", "garden_gudang", "breakScene", "area01", "area02");
Loading.Measure();
