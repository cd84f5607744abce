/*
 * Lays out what the player knows about a resident, from the face and name down to a scrolling list
 * of stories. A stranger gets only a hint. The facts are read once in the constructor, so a page
 * has to be made anew to show later changes. AddLine places the single lines by their distance
 * from the top, and the stories take the space below Head.
 */
namespace CoreGame;

/// <summary>The page with all that the player knows about a resident.</summary>
public sealed class ResidentPage : Widget
{
    /// <summary>
    /// Head is the height kept above the stories. The last line is centred 296 below the top and
    /// about 38 high, so it ends near 315 and leaves about 11 free.
    /// </summary>
    private const float Face = 132, Head = 326;
    private static readonly TextStyle nameStyle = Style.Name with { Size = 36, SmallestSize = 20, MaxLines = 1 };
    private static readonly TextStyle factStyle = Style.Text with { Size = 28, SmallestSize = 18, MaxLines = 1 };
    /// <summary>
    /// Stays null for a stranger, as the constructor returns early; Celebrate then does nothing.
    /// </summary>
    private readonly Label? birthdayText;

    public ResidentPage(NPCData resident, Vector2 size)
    {
        Size = size;
        if (!TownRoster.IsMet(resident))
        {
            Add(new EmptyPage("question", "tX_blankNPCName", "tX_bookUnmetHint", size.X - 80));
            return;
        }
        Add(new ResidentFace(resident, Face) { Position = new(Box.Left + Face / 2, Box.Top - Face / 2) });
        AddLine(ResidentFace.FullNameOf(resident).ToUpperInvariant(), nameStyle, Face + 20, 26);
        Add(new Image(Icons.Get("map")) { Size = new(36), Position = new(Box.Left + Face + 38, Box.Top - 72) });
        AddLine(PlaceText(resident).ToUpperInvariant(), factStyle with { Color = Palette.Get("teal4") }, Face + 66, 72).Name = "place";
        AddToday(resident);
        var hearts = Add(new Hearts(resident, 40));
        hearts.Position = new(Box.Left + hearts.Size.X / 2, Box.Top - 172);
        // The friendship bar gets what the hearts leave over, less a gap of 20 and the room for
        // the scroll bar at the right.
        var width = size.X - hearts.Size.X - 20 - ScrollList.BarRoom;
        Add(Friendship(resident, width)).Position = new(Box.Right - ScrollList.BarRoom - width / 2, hearts.Position.Y);
        birthdayText = AddLine(TextLibrary.showText("tX_blankNPCBirthday") + NPCDataLibrary.getBirthdayNPC(resident), factStyle, 0, 220);
        AddLine(StoryFacts.IsWife(resident.alias) ? TextLibrary.showText("tX_WifeNPCJob")
            : TextLibrary.showText("tX_blankNPCJob") + TextLibrary.showText(resident.job), factStyle, 0, 258);
        AddLine(TextLibrary.showText("tX_blankNPCHobby") + TextLibrary.showText(resident.hobby), factStyle, 0, 296);
        var stories = Add(new ScrollList(gap: 8) { Name = "stories", Size = size - new Vector2(0, Head), Position = new(0, -Head / 2) });
        foreach (var story in ResidentStory.Of(resident)) stories.Add(new tirovanersStatus(resident, story, stories.RowWidth));
        stories.Arrange();
    }

    /// <summary>
    /// Somebody who is nowhere to be found and somebody in a closed place get the same text, as
    /// OpenPlaceOf gives null for both.
    /// </summary>
    public static string PlaceText(NPCData resident) => TownRoster.OpenPlaceOf(resident.alias) is { } place
        ? TextDisplayHelper.DisplaySceneName(place.ToString()) : TextLibrary.showText("tX_blankNPCLocation");

    /// <summary>The line of the birthday blinks for a moment.</summary>
    public void Celebrate()
    {
        if (birthdayText is not { } line) return;
        // The sine's absolute value rises and falls once per beat, so three beats make three
        // blinks. It is back near 0 at the end, which leaves the line in Ink.
        App.Tweens.Run(line, 0, 3, 2, beats => line.Color = Style.Ink.Mix(Style.Loss, MathF.Abs(MathF.Sin(beats * MathF.PI))));
    }

    /// <summary>
    /// A null from Hearts.Next does not match the pair, so the bar is then shown full.
    /// </summary>
    private static Meter Friendship(NPCData resident, float width) =>
        Hearts.Next(resident) is var (reached, needed) ? Meter.Of(reached, needed, width) : Meter.Full(width);

    private void AddToday(NPCData resident)
    {
        var row = Add(new Row(8));
        (bool Done, string Icon, string Text)[] deeds =
            [(resident.hasTalkedToday, "talk", "tX_bookTalked"), (resident.hasReceivedGift, "gift", "tX_bookGiven")];
        foreach (var (_, icon, key) in deeds.Where(deed => deed.Done))
        {
            row.Add(new Image(Icons.Get(icon)) { Size = new(36) });
            row.Add(new Label(TextLibrary.showText(key), factStyle with { Size = 26, Color = Style.Gain }) { Size = new(230, 36) });
        }
        // Arranged before it is placed, because the position needs the row's final width to keep
        // its left end beside the face.
        row.Arrange();
        row.Position = new(Box.Left + Face + 20 + row.Size.X / 2, Box.Top - 116);
    }

    private Label AddLine(string text, TextStyle style, float indent, float below) =>
        Add(new Label(text, style) { Size = new(Size.X - indent, style.Size * 1.36f), Position = new(indent / 2, Box.Top - below) });
}
