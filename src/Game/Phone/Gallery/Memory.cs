namespace CoreGame;

/// <summary>An illustrated scene in the gallery.</summary>
public sealed record Memory(CGenum Entry, CGScene Scene, string Title)
{
    public bool IsSeen => GameData.CGDATA[(int)Entry] >= 1;

    /// <summary>The first line of each of its pictures.</summary>
    public CGsceneDialogue[] Frames => [.. Scene.cutsceneDialogues.DistinctBy(line => line.sceneImageRef)];

    /// <summary>The index of the picture that stands for the memory: preferably one with a newborn, with a view drawn for it or with two
    /// people, and the latest of those.</summary>
    public int Cover => Frames.Select(line => CGSceneLibrary.GetPicture(line.sceneImageRef)!).Index()
        .MaxBy(frame => (HasNewborn(frame.Item), frame.Item.View.Length > 0, HasTwoPeople(frame.Item), frame.Index)).Index;

    private static bool HasTwoPeople(ScenePicture frame) => frame.Figures.Count(figure => figure.Who != "") == 2;

    private static bool HasNewborn(ScenePicture frame) => frame.Figures.Any(figure => figure.Holds != "");
}
