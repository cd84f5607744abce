namespace CoreGame;

/// <summary>The scenes told in pictures. Their lines name a picture by scene and number, such as "FirstMeet_Isma/2".</summary>
public sealed partial class CGSceneLibrary : ContentLibrary
{
    private readonly Dictionary<string, CGScene> byName = [];
    private readonly Dictionary<string, ScenePicture> pictures = [];

    public static CGSceneLibrary instance { get; } = new();

    public CGScene[] ReferenceCGSceneList { get; private set; } = [];

    public static CGScene? GetCGScenebyFileName(string filename) => instance.byName.GetValueOrDefault(filename);

    public static ScenePicture? GetPicture(string reference) => instance.pictures.GetValueOrDefault(reference);

    public static bool checkAnyOnlineImages(string filename) =>
        GetCGScenebyFileName(filename)?.cutsceneDialogues.Any(line => line.useOnlineImage) ?? false;

    protected override void Load()
    {
        byName.Clear();
        foreach (var file in Assets.List("pictures", "*.json"))
            ContentFile.ReadOne(file, record => record.Enter(byName, record.Text("name"), Scene(record)));
        ReferenceCGSceneList = [.. byName.Values];
    }

    /// <summary>Reads a scene. A frame may name a "photo" of the content server; when that cannot be loaded, the frame's own picture
    /// is shown.</summary>
    private CGScene Scene(ContentRecord record)
    {
        record.Needs("name", "frames");
        var scene = new CGScene { name = record.Text("name"), cutsceneMusic = record.One("music", musicEnum.none) };
        foreach (var (number, frame) in record.Records("frames").Index())
        {
            var reference = $"{scene.name}/{number}";
            pictures[reference] = Frame(frame);
            scene.cutsceneDialogues.AddRange(frame.Lines("say").Select(line => Line(reference, frame.Text("photo"), line)));
        }
        return scene;
    }

    private static ScenePicture Frame(ContentRecord frame) => new(
        frame.One("backdrop", sceneName.none),
        frame.Text("view"),
        frame.One("time", dayPart.day),
        frame.One<PictureLight>("light"),
        [.. frame.Records("figures").Select(Figure)],
        [.. frame.Words("props").Select(thing => FileOf(frame, thing)).OfType<string>()],
        frame.One<PictureShot>("shot"),
        frame.Fraction("aside"));

    private static PictureFigure Figure(ContentRecord figure) => new(
        figure.Text("who"), figure.One<expressionOption>("mood"), figure.Fraction("x", 0.5f), figure.Fraction("size", 1),
        figure.One("turned", Direction.front), figure.Text("holds"), figure.Flag("asleep"),
        figure.Text("pose", "stand"), figure.Fraction("y"),
        figure.Text("thing") is { Length: > 0 } thing ? FileOf(figure, thing) : null);

    /// <summary>The file of a thing's drawing; null when there is none. Some things are drawn only for these pictures, others are
    /// items or furniture.</summary>
    private static string? FileOf(ContentRecord record, string thing)
    {
        string[] folders = ["props", "items", "indoor", "outdoor", "views"];
        if (folders.Select(folder => $"art/{folder}/{thing}.svg").FirstOrDefault(Assets.Exists) is { } file) return file;
        record.Complain("props", $"nobody has drawn \"{thing}\"");
        return null;
    }

    /// <summary>The speakers stand in the picture, so a line shows no portrait beside it.</summary>
    private static CGsceneDialogue Line(string picture, string photo, Dialogue line) => new()
    {
        sceneImageRef = picture,
        useOnlineImage = photo != "",
        onlineImageFileName = photo,
        Character = line.portrait,
        expression = line.expression,
        OverrideName = line.portrait == portraitOption.otherCharacter,
        NameByLanguage = line.NameByLanguage,
        TextByLanguage = line.TextByLanguage,
    };
}
