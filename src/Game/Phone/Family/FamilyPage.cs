/*
 * Builds the page of the wife or of the child from the same frame: a photo with a figure on the
 * left and a column of lines on the right. OfWife and OfChild are the ways in; they call the
 * private constructor and then add lines with Tell and TellProgress, top to bottom in the order of
 * the calls. OfChild may return an EmptyPage instead, which is why both give back a plain Widget.
 */
namespace CoreGame;

/// <summary>The wife or the child: a photo on the left, and beside it how things are going.</summary>
public sealed class FamilyPage : Widget
{
    private const float PhotoWidth = 480, TextWidth = 650;
    private readonly Column lines;

    private FamilyPage(Vector2 size, string family, Widget figure, string name)
    {
        // Half the difference of the widths moves the photo to the left edge: on a page 1240 wide
        // it sits at (480 - 1240) / 2 = -380, and its left side at -620. The column below is put
        // against the right edge in the same way.
        Add(new Photo(family) { Size = new(PhotoWidth, size.Y), Position = new((PhotoWidth - size.X) / 2, 0) }).Add(figure);
        lines = Add(new Column(18) { Side = -1, Position = new((size.X - TextWidth) / 2, 0) });
        lines.Add(new Label(name.ToUpperInvariant(), Style.Name with { Size = 60, MaxLines = 1 }) { Size = new(TextWidth, 84) });
    }

    public static Widget OfWife(NPCData wife, Vector2 size)
    {
        var portrait = new PortraitView(NPCPortraitLibrary.LookOf(wife.alias.ToString()), expressionOption.Happy)
        {
            // The portrait is 550 high, so its lower edge ends 286 - 275 = 11 above the bottom of
            // the page, whatever the page's height.
            Size = new(440, 550), Position = new(0, 286 - size.Y / 2),
        };
        var page = new FamilyPage(size, "pink", portrait, wife.GetName);
        page.lines.Add(new Hearts(wife, 52));
        page.Tell(ResidentPage.PlaceText(wife), Icons.Get("map"));
        page.Tell(TextLibrary.showText("tX_blankNPCBirthday") + NPCDataLibrary.getBirthdayNPC(wife), Icons.Get("gift"));
        // The lines about the pregnancy need the scene to have been seen and the level to be below
        // its maximum. At the maximum the page ends here.
        if (!GameData.HasSeen(cutsceneTitleEnum.pregnant) || GameData.WIFE_PREGNANTLEVEL >= GameData.wifeMaxPregnantLevel)
            return page;
        page.TellProgress("tX_pregnancyProgress", GameData.WIFE_PREGNANTLEVEL / (float)GameData.wifeMaxPregnantLevel);
        if (Craving is { } food)
            page.Tell(TextLibrary.showText("tX_pregnancyCraving") + TextLibrary.showText(food.itemName), Icons.Item(food));
        return page;
    }

    public static Widget OfChild(NPCData wife, Vector2 size)
    {
        // A baby without a name, or one without child data, still counts as no child, since the
        // page below needs the name and the image.
        if (!GameData.WIFE_HASBABY || string.IsNullOrEmpty(GameData.BABY_NAME) || NPCDataLibrary.getChildData() is not { } child)
            return new EmptyPage(
                "app-family", GameData.WIFE_WANTTOHAVEBABY ? "tX_noChildYet_nursery" : "tX_noChildYet", "tX_noChildYetHint");
        var page = new FamilyPage(size, "water", new FigureView(child.image, 3) { Size = new(400, 420) }, GameData.BABY_NAME);
        page.Tell(TextLibrary.showText(GameData.BABY_GENDER == 0 ? "tX_childGirl" : "tX_childBoy", GameData.playerName, wife.GetName),
            Icons.Get("heart"));
        // Growth is shown until it is complete, and the school score takes its place after that. A
        // grown child who is not at school gets neither line.
        if (GameData.CHILD_GROWTHLEVEL < GameData.MAXCHILD_GROWTHLEVEL)
            page.TellProgress("tX_growthProgress", GameData.CHILD_GROWTHLEVEL / (float)GameData.MAXCHILD_GROWTHLEVEL);
        else if (GameData.CHILD_SCHOOL_STATUS)
            page.Tell(Written.Entry(TextLibrary.showText("tX_child_schoolScore"), $"{GameData.CHILD_SCHOOL_SCORE}"), Icons.Get("intelligence"));
        return page;
    }

    /// <summary>
    /// Looks at the first requirement of the first quest taken. If the list is null or empty, or
    /// the item's number is negative, the pattern fails and the result is null, so the page leaves
    /// the craving out.
    /// </summary>
    private static InventoryItemBase? Craving =>
        QuestManager.takenNgidamQuest is [{ requirement: [{ item.itemID: >= 0 and var item }, ..] }, ..]
            ? itemLibrary.instance.ReferenceItemList[item] : null;

    private void Tell(string text, Picture icon)
    {
        var row = lines.Add(new Row(16));
        row.Add(new Image(icon) { Size = new(56) });
        // The 72 taken off is the icon's 56 and the row's gap of 16, so the text ends level with
        // the column.
        row.Add(new Label(text, Style.Text with { LineHeight = 1.1f }) { Size = new(TextWidth - 72, 0) });
    }

    private void TellProgress(string key, float share)
    {
        // The text shows whole percent, while the meter gets the exact share: 2 of 3 reads 67%.
        // Callers must divide as floats, since whole numbers would give 0 until the end.
        Tell($"{TextLibrary.showText(key)}{MathF.Round(share * 100)}%", Icons.Get("app-family"));
        lines.Add(new Meter(share, "", TextWidth));
    }

    private sealed class Photo(string family) : Widget
    {
        protected override void Paint(Painter painter)
        {
            painter.Fill(Box, Palette.Get(family, 1), 26);
            painter.Circle(new(0, 40), 200, Style.White.Fade(0.45f));
            painter.DottedOutline(Box.Grow(-24), Style.White, 6, 17, 16);
        }

        protected override void PaintOver(Painter painter) => painter.Outline(Box.Grow(-6), Palette.Get(family, 2), 12, 22);
    }
}
