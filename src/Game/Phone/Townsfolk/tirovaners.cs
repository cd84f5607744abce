namespace CoreGame;

/// <summary>The town book: everybody's face, and a page about the one who is chosen.</summary>
[Popup(popupName.hapeTirovaners)]
public sealed class tirovaners() : hapeMenuBase(new(TextLibrary.showText("tX_app_people")))
{
    private readonly ScrollList faces = new(gap: 8) { Name = "faces", Size = new(430, 752), Position = new(-375, 0) };
    private readonly PhonePage details = new() { Size = new(726, 752), Position = new(227, 0) };
    private TirovanersNPCButton[] buttons = [];

    /// <summary>The residents in the town book: the wife first, then those whom the player has met. Other apps leave out Joko.</summary>
    private static IEnumerable<NPCData> Listed => NPCDataLibrary.NPCDataList
        .Where(one => TownRoster.Has(one.alias) || one.alias == NPCAlias.Joko || (one.alias == NPCAlias.Asih && GameData.isTesting))
        .OrderByDescending(one => StoryFacts.IsWife(one.alias)).ThenByDescending(TownRoster.IsMet);

    public override void Start()
    {
        base.Start();
        buttons = [.. Listed.Select(resident => new TirovanersNPCButton(resident, selectNPC))];
        frame.Page.Add(faces).AddCells(buttons, columns: 3);
        frame.Page.Add(details);
        DisplayInfo(buttons[0].Resident);
        addBreakMarker();
    }

    private void selectNPC(NPCData resident)
    {
        soundLibrary.playSound(soundEnum.electronicClick);
        DisplayInfo(resident);
        details.ComeFrom(0.25f);
    }

    private void DisplayInfo(NPCData resident)
    {
        DataLoader.ReviewNPCRelationship(resident);
        foreach (var button in buttons) button.Chosen = button.Resident == resident;
        details.Clear();
        var page = details.Add(new ResidentPage(resident, details.Size));
        if (!NPCDataLibrary.isCurrentNPCHaveBirthdayDict(resident.alias)) return;
        GameData.listBirthDayNPCStatus[(int)resident.alias] = false;
        page.Celebrate();
    }
}
