/*
 * Displays one of the player's belongings as a square button with a picture, and keeps a title and
 * text for whoever describes it. The owner creates the slot empty and then calls the method that
 * fits the thing: a tool, the vehicle or the home key. These pick the content from GameData and
 * the libraries and end in Show, which sets the picture and its paleness.
 */
namespace CoreGame;

/// <summary>A tool, a vehicle or a key that the player owns or could own, with a text about it.</summary>
public sealed class ToolSlot : Button
{
    /// <summary>
    /// Indexed by GameData.KOSAN like keyTags, so both need an entry for each home, in the same
    /// order.
    /// </summary>
    private static readonly string[] homes = ["tX_kosan1Info", "tX_kosan2Info", "tX_kosan3Info", "tX_rumahInfo"];
    private static readonly string[] keyTags = ["stone", "clay", "teal", "rose"];
    private readonly Image image;

    public ToolSlot(string name, float width)
    {
        (Name, Size, Sink) = (name, new(width), 3);
        image = Add(new Image(null) { Size = new(width * 0.78f), Position = new(0, 2) });
    }

    public string Title { get; private set; } = "";
    public string Text { get; private set; } = "";
    public Picture? Picture => image.Picture;

    public void ShowTool(ToolKind kind)
    {
        // If the make in hand has no resource, the slot stays as it was.
        if (kind.InHand is not { } tool) return;
        // A tool not yet owned shows how to get it instead of its description, and no count. The
        // plain make has an empty count too.
        Show(Picture.Load(tool.iconSprite), kind.IsOwned, TextLibrary.showText(tool.names),
            kind.IsOwned ? TextLibrary.showText(tool.deskripsi) : kind.Hint, kind.IsOwned ? kind.UsesLeft(tool.alternativeIndex) : "");
    }

    public void ShowVehicle()
    {
        if (Array.Find(vehicleLibrary.VehicleList, ride => ride.AbilityID == GameData.currentVehicle) is { } mine)
            Show(Picture.Load(mine.vehicleIcon), true, TextLibrary.showText(mine.VehicleName), TextLibrary.showText(mine.description));
        else Show(Icons.Get("walk"), true, "", TextLibrary.showText("tX_getVehicle"));
    }

    /// <summary>
    /// The colour follows the home: KOSAN 2 gives the swap "clay&gt;teal".
    /// </summary>
    public void ShowKey() => Show(Picture.Load("art/ui/key.svg", PieceLibrary.Swap($"clay>{keyTags[GameData.KOSAN]}")), true,
        TextDisplayHelper.DisplaySceneName(GameData.HOME_SCENE_NAME[GameData.KOSAN].ToString()),
        TextLibrary.showText(homes[GameData.KOSAN]));

    /// <summary>Shows the thing; it is pale when the player does not own it.</summary>
    public void Show(Picture picture, bool owned, string title, string text, string count = "")
    {
        (image.Picture, image.Opacity, Title, Text) = (picture, owned ? 1 : 0.25f, title, text);
        if (count.Length > 0) Add(new CountTag(count, new(Size.X / 2, -Size.Y / 2)));
    }

    /// <summary>
    /// The opacity set by Show also decides whether the frame is drawn as empty.
    /// </summary>
    protected override void Paint(Painter painter) =>
        painter.Draw(Shapes.Slot(Size, IsHovered && Enabled, empty: image.Opacity < 1), Vector2.Zero);
}
