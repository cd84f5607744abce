using CoreGame;

namespace Tirovan.Tools;

/// <summary>Plays a romance with any of the twelve partners, from the first meeting to after the honeymoon. The player gives
/// himself money, things and friendship points; every scene comes by itself. `Whole` does all steps in their order, and a game can
/// be saved between any two.</summary>
public sealed class Courtship(Player player, Habits he, NPCAlias partner)
{
    private const int House = 3, DebtIsPaid = 11, HoneymoonDress = 6;
    private readonly Visits visits = new(player, he);
    private readonly string name = $"{partner}";

    public static NPCAlias[] Partners => [.. GameData.m_bachelorettes.Select(number => (NPCAlias)number)];

    /// <summary>Her current record. Loading a game makes a new one.</summary>
    public NPCData Her => NPCDataLibrary.getCharacter(partner)!;

    public Action[] Steps => [SettleDown, Meet, BecomeFriends, FirstDate, FulfilHerWish, SecondDate, Propose, Wedding, Honeymoon];

    /// <summary>Plays all steps. The player ends in his house, on the evening of their return.</summary>
    public void Whole()
    {
        foreach (var step in Steps) step();
    }

    /// <summary>Gives the player the house and the tools that her stories ask for.
    /// Only two of the partners need a car, and it would start other stories.</summary>
    public void SettleDown()
    {
        (GameData.KOSAN, GameData.CURRENT_WEEK) = (House, Math.Max(GameData.CURRENT_WEEK, DebtIsPaid));
        GameData.CRAFTING_PLACE[0] = Math.Max(GameData.CRAFTING_PLACE[0], 1);
        foreach (var tool in (AbilityId[])[AbilityId.bicycle, AbilityId.toolbox])
            GameData.ABILITIES_DATA[(int)tool] = Math.Max(GameData.ABILITIES_DATA[(int)tool], 1);
        if (partner is NPCAlias.Milah or NPCAlias.Imas)
            Shortcuts.OwnCar();
        if (partner == NPCAlias.Asih) (GameData.OWNED_COSTUME[(int)costume.Pocong], GameData.CURRENT_COSTUME) = (1, (int)costume.Pocong);
        if (partner is NPCAlias.Isma or NPCAlias.Tasya or NPCAlias.Indah or NPCAlias.Sarah) LearnFromPakTatang();
        visits.Enter(gameBase.HomeScene, _ => true);
    }

    public void Meet()
    {
        if (partner == NPCAlias.Asih) HelpTheGhost();
        else if (partner == NPCAlias.Imas) ConsoleTheWidow();
        else visits.Find(partner, NPCPlacer.FirstMeetingPlace(partner));
        he.Expect(Her.firstMeetCutscenePlayed, "a first meeting");
    }

    /// <summary>Wins three hearts, and plays the story that belongs to each.</summary>
    public void BecomeFriends()
    {
        WinHeart(3);
        for (var heart = 1; heart <= 3; heart++)
        {
            var title = Enum.Parse<cutsceneTitleEnum>($"{name}HeartEvent{heart}");
            visits.Attend($"{title}", () => GameData.EVENT_COMPLETED[(int)title] == 1);
        }
    }

    public void FirstDate()
    {
        visits.Find(partner);
        visits.Give(Invitation.TicketFor(partner)!.Value, name);
        visits.SleepUntil(dayEnum.Sunday);
        var (place, time) = partner switch
        {
            NPCAlias.Asih => (sceneName.inside_hotelRusak, dayPart.afternoon),
            NPCAlias.Imas => (sceneName.area05, dayPart.morning),
            _ => (sceneName.area04, dayPart.morning),
        };
        PickHerUp($"{place}", time);
        he.Expect(Her.firstDateCompleted, "a first date");
    }

    /// <summary>Wins the fourth heart, runs her errand and says yes to the question that follows.</summary>
    public void FulfilHerWish() => FulfilHerWish(saysYes: true);

    public void FulfilHerWish(bool saysYes)
    {
        WinHeart(4);
        visits.Attend($"{name}HeartEvent4", () => QuestManager.getTakenSecondDateQuestByOwner(name) != null);
        if (QuestManager.AvailableSecondDateQuest.Find(errand => errand.linkName == name) is { } help) RunErrand(help);
        visits.Find(partner);
        var things = ThingsFor(QuestManager.getTakenSecondDateQuestByOwner(name)!);
        foreach (var thing in things[..^1]) visits.Give(thing, name);
        visits.Give(things[^1], name, until: () => Habits.Popup is NPCOptionPopup);
        Answer(saysYes);
    }

    /// <summary>Answers her question in her open menu.</summary>
    public void Answer(bool saysYes)
    {
        var answer = TextLibrary.showText(saysYes ? "tX_secondDateAcceptOption" : "tX_secondDateDeclineOption");
        visits.Choose(button => button.Name == answer);
        he.ReadOn();
        he.Expect(Her.secondDateAnswer == (saysYes ? 1 : 2), "an answer");
    }

    public void SecondDate()
    {
        if (GameData.DAY != (int)dayEnum.Sunday || !Her.scheduledForDating_SecondDate) visits.SleepUntil(dayEnum.Sunday);
        var date = CutsceneLibrary.GetCustsceneFromList($"SecondDate{name}")!;
        PickHerUp($"{date.scene}", date.timeOfDays[0]);
        he.Expect(Her.secondDateCompleted, "a second date");
    }

    public void Propose()
    {
        visits.Find(partner);
        visits.Give(Proposal.RingFor(partner), name);
        he.Expect(GameData.WIFE_ID == (int)partner, "an engagement");
    }

    public void Wedding()
    {
        GoToWedding();
        LeaveWedding();
    }

    /// <summary>Sleeps until the wedding. The player ends among the guests.</summary>
    public void GoToWedding()
    {
        visits.SleepUntil(dayEnum.Sunday, () => gameBase.instance!.isInWeddingScene());
        he.Expect(GameData.MARRIED == 1 && gameBase.instance!.isInWeddingScene(), "a wedding");
    }

    public void LeaveWedding()
    {
        gameBase.instance!.Aim.WalkTo(player.Scene.First<ScenePortal>()!.GetEntryPoint());
        he.ReadOn(() => player.Scene.Name == gameBase.HomeScene);
        he.ReadOn();
    }

    public void Honeymoon()
    {
        // When the old man is dead, the landlord's story takes up the first morning after the wedding
        do visits.Sleep();
        while (player.Scene.Name != gameBase.HomeScene);
        EarnTravelPackage();
        visits.Enter(gameBase.HomeScene, part => part == dayPart.night);
        visits.Give(ItemEnum.travelPaket, name);
        new Marriage(player, he).BuyDress(HoneymoonDress);
        visits.SleepUntil(dayEnum.Sunday);
        he.Use(name);
        he.ReadOn(() => GameData.alreadyReceiveHoneymoonToken == 1);
        he.ReadOn();
        he.Expect(Her.honeymoonCompleted, "a honeymoon");
    }

    /// <summary>Befriends Pak Tatang, whose first two stories bring the glove and the rod.</summary>
    public void LearnFromPakTatang()
    {
        visits.GetToKnow(NPCAlias.PakTatang);
        visits.Befriend(NPCAlias.PakTatang, 2);
        foreach (var title in (cutsceneTitleEnum[])[cutsceneTitleEnum.PakTatangHeartEvent1, cutsceneTitleEnum.PakTatangHeartEvent2])
            visits.Attend($"{title}", () => GameData.EVENT_COMPLETED[(int)title] == 1);
    }

    /// <summary>Gets the travel package from Pak Tatang, who gives it for three dishes.</summary>
    private void EarnTravelPackage()
    {
        const string trader = nameof(NPCAlias.PakTatang);
        visits.GetToKnow(NPCAlias.PakTatang);
        visits.Enter(Ways.To(popupName.TatangPopup).Scene, part => part == dayPart.day);
        he.Visit(popupName.TatangPopup);
        he.Reach(popupName.buyTatang);
        he.Press(itemLibrary.GetItemName(ItemEnum.travelPaket));
        he.ReadOn();
        foreach (var dish in (ItemEnum[])[ItemEnum.Gudeg, ItemEnum.pisangGoreng, ItemEnum.osengJantungPisang])
        {
            visits.Find(NPCAlias.PakTatang);
            visits.Give(dish, trader);
        }
        he.Expect(itemLibrary.getTotalItemCount(ItemEnum.travelPaket) == 1, "a travel package");
    }

    /// <summary>Wins her next heart. The last points come from a present.</summary>
    private void WinHeart(int heart)
    {
        if (Her.hasReceivedGift) visits.Sleep();
        visits.Find(partner);
        Shortcuts.TalkOften(Her, heart);
        visits.Give(ItemEnum.parcelHadiah, name);
        he.Expect(Her.relationshipLevel >= heart, $"heart {heart}");
    }

    private void PickHerUp(string place, dayPart time)
    {
        visits.Enter(place, part => part == time);
        he.Use(name);
        he.ReadOn();
    }

    private void RunErrand(SecondDateQuest errand)
    {
        var helper = (NPCAlias)errand.owner;
        visits.Find(helper);
        for (var talks = 0; !errand.isActive || NPCDataLibrary.getCharacter(helper)!.friendshipStatus < 1; talks++)
        {
            he.Expect(talks < 4, $"an errand of {helper}");
            he.Use($"{helper}");
            if (Habits.Popup is NPCOptionPopup menu)
            {
                var smallTalk = menu.Tree().OfType<NPCOptionButton>().First();
                visits.Choose(button => errand.isActive ? button == smallTalk : button.LeadsTo == popupName.startQuest);
            }
            he.ReadOn();
        }
        foreach (var thing in ThingsFor(errand))
        {
            visits.Find(helper);
            visits.Give(thing, $"{helper}");
        }
        he.Expect(itemLibrary.getTotalItemCount(errand.questReward[0].rewardItem) == 1, $"what {helper} has promised");
    }

    private static ItemEnum[] ThingsFor(SecondDateQuest quest) =>
        [.. quest.ItemsAmountTarget.SelectMany(wish => Enumerable.Repeat(wish.Key, wish.Value))];

    private void HelpTheGhost()
    {
        foreach (var (figure, thing) in ((string, ItemEnum)[])[("kuntiSate", ItemEnum.sate), ("kuntiPaku", ItemEnum.Paku)])
        {
            visits.Enter(nameof(sceneName.inside_hotelRusak), part => part == dayPart.night);
            visits.Give(thing, figure);
        }
    }

    private void ConsoleTheWidow()
    {
        const string penthouse = nameof(sceneName.inside_pentHouse);
        visits.Enter(penthouse, _ => true);
        for (var nights = 0; !GameData.KAKEKSEN_EVENT_SKIPDAY; nights++)
        {
            he.Expect(nights < 10, "a funeral");
            visits.Sleep();
        }
        he.Use("lift");
        he.ReadOn(() => player.Scene.Name == gameBase.HomeScene);
        foreach (var thing in itemData.ListTehImasGrievingItem)
        {
            visits.Enter(penthouse, part => part < dayPart.night);
            visits.Give(thing, nameof(NPCAlias.TehImas));
        }
    }
}
