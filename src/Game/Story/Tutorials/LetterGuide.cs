namespace CoreGame;

/// <summary>Shows in two steps how the citizens' letters reach their readers.</summary>
public sealed class LetterGuide : ConfirmationPanel
{
    private const float Width = 400;

    /// <summary>In a lesson, closing the panel also leads on; otherwise the player may only want to read.</summary>
    public LetterGuide(Action leadOn, bool isLesson) : base("", leadOn)
    {
        frame.Title = TextLibrary.showText("tX_GuideCitizenLetterTitle");
        (frame.Things.Side, frame.Things.Gap) = (1, 36);
        var letter = Icons.Item(itemLibrary.Get(ItemEnum.SuratWarga));
        AddStep("tX_GuideCitizenLetterText1", Icons.Get("app-cupboard"), Icons.Get("bag"),
            isDone: itemLibrary.checkBackpackItem(ItemEnum.SuratWarga));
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

    /// <summary>Opens the cupboard for more letters, or leads to the nearest neighbour who has none yet.</summary>
    public static void ShowTheWay(gameBase scene)
    {
        if (!itemLibrary.checkBackpackItem(ItemEnum.SuratWarga)) scene.InstantiatePopup(popupName.CupboardInstant);
        else if (NextReader(NPCAlias.none) != NPCAlias.none) ArrowPointer.Accompany(FindReader);
        else scene.startConversation(WhyNobody);
    }

    /// <summary>Called when a letter has come into the bag or left it. While the player carries one, the arrow leads to a reader, unless it
    /// is needed for something else.</summary>
    public static void LeadOn()
    {
        if (TutorialManagerGlobal.isRunning || (ArrowPointer.IsActive && ArrowPointer.Choose == null)
            || !QuestManager.isAnyGuidanceQuestTaken(GuidanceQuestType.CitizenLetters02)) return;
        if (itemLibrary.checkBackpackItem(ItemEnum.SuratWarga)) ArrowPointer.Accompany(FindReader);
        else ArrowPointer.DisableTarget();
    }

    /// <summary>The reader to whom the arrow leads. The first time that there is none, the player says why the arrow is gone.</summary>
    private static NPCAlias FindReader(NPCAlias chosen)
    {
        var reader = NextReader(chosen);
        // After the last letter there is nothing to explain: its reader still says his thanks
        if (reader == NPCAlias.none && Waiting.Any() && Turns.IsNew($"nobodyAbout/{LastAtWork}"))
            PopUpManager.queuePopup(ConversationPacket.Of(portraitOption.Anonim, null, WhyNobody));
        return reader;
    }

    private static string WhyNobody => LastAtWork switch
    {
        null => TextLibrary.showText("tX_letterNobodyAbout"),
        (var reader, _, null) => TextLibrary.showText(
            NPCScheduleLibrary.IsInTown(reader) ? "tX_letterLastOff" : "tX_letterLastAway", NPCDataLibrary.getNPCName(reader)),
        var (reader, work, hour) => TextLibrary.showText(Turns.Next("tX_letterLast"),
            NPCDataLibrary.getNPCName(reader), TextDisplayHelper.DisplaySceneName(work), timeTool.showClock(hour.Value * 60)),
    };

    /// <summary>When only one reader is left: where he works, and from what hour today. Null when more are left.</summary>
    private static (NPCAlias Reader, string Work, int? Hour)? LastAtWork =>
        Waiting.Take(2).ToArray() is [var last] && (NPCPlacer.FirstMeetingPlace(last) ?? NPCDataLibrary.getWorkplace($"{last}")) is { } work
            ? (last, work, NPCScheduleLibrary.NextHourAt(work, last)) : null;

    /// <summary>The chosen reader, for as long as the player can reach him; otherwise the nearest one.</summary>
    private static NPCAlias NextReader(NPCAlias chosen) =>
        chosen != NPCAlias.none && WayTo(chosen) != null ? chosen
        : Waiting.Where(reader => WayTo(reader) != null).OrderBy(WayTo).FirstOrDefault(NPCAlias.none);

    /// <summary>How far away a reader is: first the doors and gates, then the paces. Null when he cannot be met now. A girl whom the player
    /// has never met is only at her work.</summary>
    private static (int Doors, float Paces)? WayTo(NPCAlias reader)
    {
        var (scene, name) = (gameBase.instance!, reader.ToString());
        if (scene.Scene.Find($"/characters/{name}") is { Tag: "NPC", ActiveInScene: true } person)
            return (0, Vector2.Distance(person.WorldPosition, scene.playerObject?.WorldPosition ?? default));
        return NPCScheduleLibrary.GetCurrentSchedule(reader) is { scene: var place }
            && (NPCScheduleLibrary.checkCurrentLocation(name, true) == place || NPCPlacer.FirstMeetingPlace(reader) == place.ToString())
            && Route.Length(scene.GetCurrentSceneType(), place) is int doors and > 0 ? (doors, 0) : null;
    }

    private void AddStep(string key, Picture from, Picture to, bool isDone = false)
    {
        var step = frame.Things.Add(new Column(18) { Opacity = isDone ? 0.6f : 1 });
        var pictures = step.Add(new Row(14));
        pictures.Add(new SlotImage(from, 132));
        pictures.Add(new Image(Icons.Get("next")) { Size = new(48) });
        var goal = pictures.Add(new SlotImage(to, 132));
        if (isDone) goal.Add(new Image(Icons.Get("tick")) { Name = "done", Size = new(84) });
        step.Add(new Label(TextLibrary.showText(key), Style.Text.Centered with { Size = 32, LineHeight = 1.2f })
        {
            Size = new(Width, 0),
        });
    }
}
