namespace CoreGame;

/// An illustrated scene in the gallery.
public sealed record Memory(CGenum Entry, CGScene Scene, string Title)
{
    public bool IsSeen => GameData.CGDATA[(int)Entry] >= 1;

    /// The first line of each of its pictures.
    public CGsceneDialogue[] Frames => [.. Scene.cutsceneDialogues.DistinctBy(line => line.sceneImageRef)];

    /// The frame that stands for the whole: a late one with two people in it, best with a newborn or before a view drawn for it.
    public int Cover => Frames.Select(line => CGSceneLibrary.GetPicture(line.sceneImageRef)!).Index()
        .MaxBy(frame => (HasNewborn(frame.Item), frame.Item.View.Length > 0, HasTwoPeople(frame.Item), frame.Index)).Index;

    private static bool HasTwoPeople(ScenePicture frame) => frame.Figures.Count(figure => figure.Who != "") == 2;

    private static bool HasNewborn(ScenePicture frame) => frame.Figures.Any(figure => figure.Holds != "");
}
