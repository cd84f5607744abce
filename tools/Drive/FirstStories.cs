/*
 * Plays four story lines as lists of parameterless steps, which Steps joins and Whole runs in
 * order. A step typically sleeps or walks until the game has reached a state, talks or hands
 * things over, and then checks the result with Expect. Steps pass nothing on through fields; what
 * one leaves for the next is in the game's own state, so the order matters: BefriendJoko ends with
 * the evidence that AskTheLawyers gives away, and BeAccused waits for the quest that ClearHisName
 * closes. Bring, SleepUntil, FindByNight and SayHello are the shared moves beneath the steps.
 */
using CoreGame;

namespace Tirovan.Tools;

/// <summary>Plays the stories of the grandfather, the landlord, Julia, and Joko and Asih to their ends, from a married game on. The
/// player gives himself money, things, skills and friendship points; every scene comes by itself. A game can be saved between any
/// two of the `Steps`.</summary>
public sealed class FirstStories(Player player, Habits he)
{
    private const string Hotel = nameof(sceneName.inside_hotelRusak), Lake = nameof(sceneName.area06);
    private readonly Visits visits = new(player, he);

    public Action[] Grandfather => [VisitThePenthouse, DoTheOldMansErrands, AttendTheFuneral];
    public Action[] Landlord => [SeeTheEviction, BeAccused, BefriendJoko, AskTheLawyers, ClearHisName];

    /// <summary>
    /// MeetJulia has to come first: it ends with JuliaQuest00 taken, and HelpJulia expects its
    /// quest to be taken when it hands things over.
    /// </summary>
    public Action[] Julia =>
    [
        MeetJulia, .. Each(CommonQuestType.JuliaQuest00, CommonQuestType.JuliaQuest08, HelpJulia),
        () => he.Expect(Chain.Seen(cutsceneTitleEnum.JuliaHeartEvent5) && Chain.Holds(ItemEnum.BuktiKejahatan), "Julia's evidence"),
    ];

    /// <summary>
    /// The healer is asked three times, each time to close another guidance quest. AskTheHealer
    /// fails if its quest is not open yet, so the steps between the visits cannot be moved.
    /// </summary>
    public Action[] JokoAndAsih =>
    [
        ListenToJoko, () => AskTheHealer(GuidanceQuestType.MeetPamungkas), RestoreTheHotel,
        () => AskTheHealer(GuidanceQuestType.RenovasiHotel),
        .. Each(CommonQuestType.JokoAsihQuest01, CommonQuestType.JokoAsihQuest04, WakeAMemory),
        () => AskTheHealer(GuidanceQuestType.RitualPamungkas), PrepareTheRitual,
        () => SleepUntil(() => Chain.Seen(cutsceneTitleEnum.AsihStories5), "the ritual"),
        () => SleepUntil(() => Chain.Seen(cutsceneTitleEnum.AsihStories6) && Chain.Holds(ItemEnum.HintWarisanJoko), "the farewell"),
    ];

    public Action[] Steps => [.. Grandfather, .. Landlord, .. Julia, .. JokoAndAsih];

    /// <summary>Plays all steps. The player ends at home, on the night of the farewell.</summary>
    public void Whole()
    {
        foreach (var step in Steps) step();
    }

    private void VisitThePenthouse()
    {
        Shortcuts.OwnCar();
        // The predicate picks the part of the day; this one accepts any, while other visits insist
        // on night.
        visits.Enter(nameof(sceneName.inside_pentHouse), _ => true);
    }

    /// <summary>Fulfils all requests of the old man and his nurse, since he does not die before that.</summary>
    private void DoTheOldMansErrands()
    {
        // ToArray takes a snapshot, because accepting and fulfilling errands changes the lists
        // while the loop runs. Errands already taken are included and skip the talks below.
        foreach (var errand in QuestManager.AvailableFurnitureQuest.Concat(QuestManager.takenFurnitureQuest)
                     .Where(quest => (NPCAlias)quest.owner is NPCAlias.KakekSen or NPCAlias.TehImas).ToArray())
        {
            var owner = (NPCAlias)errand.owner;
            visits.Find(owner);
            SayHello($"{owner}");
            // A talk may bring other news instead of the menu, so it is repeated until the errand
            // is taken, four times at most.
            for (var talks = 0; !QuestManager.takenFurnitureQuest.Contains(errand); talks++)
            {
                he.Expect(talks < 4, $"an errand of {owner}");
                he.Use($"{owner}");
                if (Habits.Popup is NPCOptionPopup) visits.Choose(button => button.LeadsTo == popupName.startQuest);
                he.ReadOn();
            }
            foreach (var wish in errand.requirement) visits.Give((ItemEnum)wish.item.itemID, $"{owner}");
        }
    }

    private void AttendTheFuneral()
    {
        SleepUntil(() => Chain.Seen(cutsceneTitleEnum.KakekSenDieEvent), "a funeral");
        // A player who has married Imas was at this funeral long ago, and does not have to leave it now
        if (GameData.KAKEKSEN_EVENT_SKIPDAY) Leave("lift");
    }

    private void SeeTheEviction()
    {
        SleepUntil(() => Chain.Seen(cutsceneTitleEnum.LandLordEvent), "an eviction");
        if (GameData.LANDLORD_EVENT_FIRSTDAY) Leave($"/portals/to {sceneName.area03}");
    }

    private void BeAccused() => SleepUntil(() => Chain.Taken(CommonQuestType.PlayerAccused), "an accusation");

    /// <summary>Plays Joko's stories. The last one brings the evidence for the lawyer.</summary>
    private void BefriendJoko()
    {
        // The order counts: the meeting comes before the friendship, and the friendship before the
        // heart events.
        MeetTheGhost();
        visits.Befriend(NPCAlias.Joko, 5);
        // Counts through the enum, so the five events must have consecutive values. The lambda
        // reads the loop variable itself, which a for loop shares between passes, so it is right
        // only while Attend is running in this pass.
        for (var story = cutsceneTitleEnum.JokoHeartEvent1; story <= cutsceneTitleEnum.JokoHeartEvent5; story++)
            visits.Attend($"{story}", () => Chain.Seen(story));
        he.Expect(Chain.Holds(ItemEnum.BarangBukti), "Joko's evidence");
    }

    /// <summary>Looks for the ghost. Before the first meeting he is in one street a night, or in none.</summary>
    private void MeetTheGhost()
    {
        // The streets come from his schedule, so a change there needs none here. Distinct keeps a
        // street with several entries from being walked more often than the others.
        var streets = NPCScheduleLibrary.getSchedule(nameof(NPCAlias.Joko))!.schedule
            .Where(entry => entry.NPCStatus == NPCstatus.isInSpecialMoment).Select(entry => $"{entry.scene}").Distinct().ToArray();
        for (var walks = 0; !Chain.HasMet(NPCAlias.Joko); walks++)
        {
            he.Expect(walks < 30, "a meeting with a ghost");
            // The remainder goes round the streets: with three of them, walks 0 to 4 lead to
            // streets 0, 1, 2, 0, 1.
            visits.Enter(streets[walks % streets.Length], part => part == dayPart.night);
            if (IsHere(nameof(NPCAlias.Joko))) SayHello(nameof(NPCAlias.Joko));
        }
    }

    /// <summary>Brings the lawyers what they want: two degrees, the evidence, the wife and a trained dog.</summary>
    private void AskTheLawyers()
    {
        // Everything the lawyers ask about is made ready before the office is entered, and the dog
        // has to be following by then. It is sent off only after the last talk.
        new Student(player, he).Graduate();
        var (owner, dog) = (new PetOwner(player, he), NPCDataLibrary.getPet(nameof(petAlias.dog01))!);
        owner.Raise(dog, PetSkill.Following, PetSkill.Carrying);
        owner.TakeAlong(dog);
        visits.Enter(nameof(sceneName.inside_kantorPengacara), _ => true);
        TalkTo(GameData.LAWYER_NAMES[0]);
        visits.Give(ItemEnum.BarangBukti, GameData.LAWYER_NAMES[0]);
        TalkTo(GameData.LAWYER_NAMES[1]);
        TalkTo(GameData.LAWYER_NAMES[1]);
        owner.Command(dog, "tX_petCommand_unfollowPlayer");
        he.ReadOn();
        he.Expect(Chain.Holds(ItemEnum.unGuiltyLetter1_questOnly) && Chain.Holds(ItemEnum.unGuiltyLetter2_questOnly), "two letters");
    }

    private void ClearHisName()
    {
        Bring(CommonQuestType.PlayerAccused, () => visits.Find(NPCAlias.PakSoleh), nameof(NPCAlias.PakSoleh));
        he.Expect(Chain.Holds(ItemEnum.suratKelakuanBaik_questOnly), "a certificate");
    }

    private void MeetJulia()
    {
        SleepUntil(() => GameData.JULIA_UNKNOWN_LETTER_STATE, "a letter");
        // The meeting may already have happened during the nights above; then no walk to the lake
        // is needed.
        if (!Chain.HasMet(NPCAlias.Julia)) visits.Enter(Lake, part => part == dayPart.night);
        he.Expect(Chain.Taken(CommonQuestType.JuliaQuest00) && !Chain.Taken(GuidanceQuestType.JuliaFirstMeet), "a meeting with Julia");
    }

    private void HelpJulia(CommonQuestType quest)
    {
        // With consecutive quest numbers, JuliaQuest00 needs 1 heart, 01 needs 2 and 02 needs 3;
        // from 03 to 07 Min holds it at 4, and only 08 asks for 5.
        var hearts = quest == CommonQuestType.JuliaQuest08 ? 5 : Math.Min(4, 1 + (quest - CommonQuestType.JuliaQuest00));
        visits.Befriend(NPCAlias.Julia, hearts);
        if (quest == CommonQuestType.JuliaQuest01)
        {
            visits.Enter(nameof(sceneName.inside_distro), _ => true);
            new Wardrobe(player, he).Buy(costume.SeragamBiru);
        }
        if (quest == CommonQuestType.JuliaQuest02) Shortcuts.Master(skillType.strength);
        // These two quests are settled with a paper the player must already hold. For the others
        // the value stays null, the check below passes, and Bring uses the quest's own list.
        ItemEnum? riddle = quest switch
        {
            CommonQuestType.JuliaQuest04 => ItemEnum.TekaTeki,
            CommonQuestType.JuliaQuest07 => ItemEnum.KertasPolaAngka,
            _ => null,
        };
        he.Expect(riddle is not { } paper || Chain.Holds(paper), $"{riddle}");
        // Quests 04 to 06 are handed to KakSeno, the others to Julia at the lake by night.
        if (quest is >= CommonQuestType.JuliaQuest04 and <= CommonQuestType.JuliaQuest06)
            Bring(quest, () => visits.Find(NPCAlias.KakSeno), nameof(NPCAlias.KakSeno), riddle);
        else Bring(quest, () => FindByNight(Lake, nameof(NPCAlias.Julia)), nameof(NPCAlias.Julia), riddle);
    }

    private void ListenToJoko()
    {
        SleepUntil(() => Chain.Taken(GuidanceQuestType.MeetJokoCurhat), "word of Joko's sorrow");
        FindByNight(nameof(sceneName.area01), nameof(NPCAlias.Joko));
        TalkTo(nameof(NPCAlias.Joko));
        he.Expect(!Chain.Taken(GuidanceQuestType.MeetJokoCurhat), "Joko's sorrow");
    }

    private void AskTheHealer(GuidanceQuestType step)
    {
        // Checked before and after: the quest must be open now and closed by the talk, so a talk
        // without effect is noticed here and not some steps later.
        he.Expect(Chain.Taken(step), $"{step}");
        visits.Enter(Hotel, _ => true);
        TalkTo(CoreGame.JokoAndAsih.Healer);
        he.Expect(!Chain.Taken(step), $"the end of {step}");
    }

    private void RestoreTheHotel()
    {
        visits.Sleep();
        // The materials are read from the construction itself, so this step follows if its needs
        // change.
        Shortcuts.Collect(Construction.Of(itemToBuild.hotelEnaEna)!.Materials);
        visits.Enter(Hotel, _ => true);
        Shortcuts.Rest();
        he.Use("roomBuildingPoint");
        player.Wait(0.5f);
        he.Press("yes");
        he.ReadOn();
        he.Expect(StoryFacts.IsHotelRestored, "a restored hotel");
    }

    private void WakeAMemory(CommonQuestType quest)
    {
        const string asih = nameof(NPCAlias.Asih);
        Bring(quest, () =>
        {
            // Before the wedding she is looked for in the hotel by night. Afterwards the player
            // sleeps instead, if she is not in this scene or it is midnight.
            if (!Chain.IsMarriedTo(NPCAlias.Asih)) FindByNight(Hotel, asih);
            else if (!IsHere(asih) || GameData.daypart == dayPart.midnight) visits.Sleep();
        }, asih);
        // The memory is found by distance: JokoAsihQuest01 belongs to AsihStories1, and two quests
        // further on it is AsihStories3. Both enums must keep the same order without gaps.
        he.Expect(Chain.Seen(cutsceneTitleEnum.AsihStories1 + (quest - CommonQuestType.JokoAsihQuest01)), $"the memory after {quest}");
    }

    private void PrepareTheRitual() => Bring(CommonQuestType.JokoAsihQuest05, () =>
    {
        if (!IsHere(CoreGame.JokoAndAsih.Healer)) visits.Enter(Hotel, _ => true);
    }, CoreGame.JokoAndAsih.Healer);

    /// <summary>Brings all things that the quest lists, or the one thing that only its text names.</summary>
    private void Bring(CommonQuestType quest, Action find, string who, ItemEnum? named = null)
    {
        he.Expect(Chain.Taken(quest), $"{quest}");
        // A named thing replaces the quest's list altogether.
        foreach (var thing in named is { } one ? [one] : QuestManager.GetCommonQuest(quest)!.ItemToGet)
        {
            // Runs before every single thing, so a find should do nothing when the person is
            // already at hand, as FindByNight does.
            find();
            SayHello(who);
            visits.Give(thing, who);
        }
        he.Expect(!Chain.Taken(quest), $"the end of {quest}");
    }

    private void FindByNight(string scene, string who)
    {
        if (!IsHere(who)) visits.Enter(scene, part => part == dayPart.night);
    }

    private bool IsHere(string who) => player.Scene.Find($"/characters/{who}") != null;

    /// <summary>Greets a person whom the player has not met yet, since nobody takes things from a stranger.</summary>
    private void SayHello(string who)
    {
        // A name that is no NPCAlias is passed over without a greeting, so callers may hand in any
        // character's name.
        if (!Enum.TryParse<NPCAlias>(who, out var resident) || Chain.HasMet(resident)) return;
        he.Use(who);
        // The first button in the menu's tree is taken as the greeting, so the order of the
        // options matters here.
        if (Habits.Popup is NPCOptionPopup menu) visits.Choose(button => button == menu.Tree().OfType<NPCOptionButton>().First());
        he.ReadOn();
    }

    private void TalkTo(string who)
    {
        he.Use(who);
        he.ReadOn();
    }

    /// <summary>Leaves the place. That ends the day, and the player is at home again.</summary>
    private void Leave(string way)
    {
        he.Use(way);
        // Reads on until the home scene is reached; the second call deals with what is said after
        // the arrival.
        he.ReadOn(() => player.Scene.Name == gameBase.HomeScene);
        he.ReadOn();
    }

    private void SleepUntil(Func<bool> hasCome, string what)
    {
        // The condition is asked before the first night, so nothing is slept away if it already
        // holds. Ten nights are allowed; after them Expect receives false.
        for (var nights = 0; !hasCome(); nights++)
        {
            he.Expect(nights < 10, what);
            visits.Sleep();
        }
    }

    /// <summary>
    /// GetValues returns the values in ascending order, so the steps follow the quest numbers, both
    /// ends included. Each action captures its own quest, and nothing is played until the action is
    /// called.
    /// </summary>
    private static IEnumerable<Action> Each(CommonQuestType first, CommonQuestType last, Action<CommonQuestType> step) =>
        Enum.GetValues<CommonQuestType>().Where(quest => quest >= first && quest <= last).Select(quest => (Action)(() => step(quest)));
}
