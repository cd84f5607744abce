namespace CoreGame;

/// Shows in two steps how the citizens' letters reach their readers.
public sealed class LetterGuide : ConfirmationPanel
{
    private const float Width = 400;

    /// In a lesson every way out leads on; else the player may only want to read.
    public LetterGuide(Action leadOn, bool isLesson) : base("", leadOn)
    {
        frame.Title = TextLibrary.showText("tX_GuideCitizenLetterTitle");
        (frame.Things.Side, frame.Things.Gap) = (1, 36);
        var letter = Icons.Item(itemLibrary.instance.ReferenceItemList[(int)ItemEnum.SuratWarga]);
        AddStep("tX_GuideCitizenLetterText1", Icons.Get("app-cupboard"), Icons.Get("bag"));
        AddStep("tX_GuideCitizenLetterText2", letter, PortraitArt.Icon(NPCPortraitLibrary.LookOf(nameof(NPCAlias.BuTuti))));
        if (isLesson)
        {
            Refuse("");
            Declined += leadOn;
        }
        else (yesButton.Text, noButton.Text) =
            (TextLibrary.showText("tX_clicktoshowtheway"), TextDisplayHelper.DisplayUIText(UITextDisplay.CLOSE));
    }

    public static IEnumerable<NPCAlias> Waiting =>
        GameData.CITIZEN_LETTERS_NPC.Index().Where(letter => letter.Item == 0).Select(letter => (NPCAlias)letter.Index);

    /// To the cupboard for more letters, or to the nearest neighbour who has none yet.
    public static void ShowTheWay(gameBase scene)
    {
        if (!itemLibrary.checkBackpackItem(ItemEnum.SuratWarga)) ArrowPointer.SetTargetHomeIndoor("lemari");
        else if (NextReader(scene.GetCurrentSceneType()) is var reader and not NPCAlias.none) ArrowPointer.SetTarget(reader);
        else scene.startConversation(TextLibrary.showText("tX_letterNobodyAbout"));
    }

    /// Those in the streets come first, then those behind open doors.
    private static NPCAlias NextReader(sceneName here)
    {
        var near = NPCScheduleLibrary.FindingNPCFrom(here, [.. Enum.GetValues<NPCAlias>().Except(Waiting)], true);
        return near != NPCAlias.none ? near : Waiting.FirstOrDefault(IsAbout, NPCAlias.none);
    }

    /// A girl whom the player has never met is only found at her work.
    private static bool IsAbout(NPCAlias reader) => NPCScheduleLibrary.GetCurrentSchedule(reader) is { scene: var place }
        && (NPCScheduleLibrary.checkCurrentLocation(reader.ToString(), true) == place
            || NPCDataLibrary.getWorkplace(reader.ToString()) == place.ToString());

    private void AddStep(string key, Picture from, Picture to)
    {
        var step = frame.Things.Add(new Column(18));
        var pictures = step.Add(new Row(14));
        pictures.Add(new SlotImage(from, 132));
        pictures.Add(new Image(Icons.Get("next")) { Size = new(48) });
        pictures.Add(new SlotImage(to, 132));
        step.Add(new Label(TextLibrary.showText(key), Style.Text.Centered with { Size = 32, LineHeight = 1.2f })
        {
            Size = new(Width, 0),
        });
    }
}
