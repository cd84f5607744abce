using CoreGame;

namespace Tirovan.Tools;

/// From the honeymoon on: the baby's room, the cravings, the birth, the two late romances, and the wife's business and clothes.
/// The player gives himself money, things, skills and friendship points; every scene comes by itself.
public sealed class Marriage(Player player, Habits he)
{
    private const string House = nameof(sceneName.inside_rumah), Upstairs = nameof(sceneName.inside_rumah_secondFloor);
    private const int MostNights = 100;
    private readonly Visits visits = new(player, he);

    /// A game can be saved between any two.
    public Action[] Steps => [WishForBaby, FurnishBabyRoom, MeetCravings, Birth];

    private static NPCAlias Wife => (NPCAlias)GameData.WIFE_ID;

    /// He ends in his house, beside the crib.
    public void UntilBirth()
    {
        foreach (var step in Steps) step();
    }

    public void WishForBaby() => NightByNight(() => GameData.WIFE_WANTTOHAVEBABY, "the wish for a baby");

    public void FurnishBabyRoom()
    {
        while (QuestManager.AvailableFurnitureQuest.Count + QuestManager.takenFurnitureQuest.Count > 0) DoFavour();
        NightByNight(() => Seen(cutsceneTitleEnum.pregnant), "good news");
    }

    /// Takes on one of the favours for the baby's room, or else finishes one.
    public void DoFavour()
    {
        if (QuestManager.AvailableFurnitureQuest is [var offer, ..])
        {
            TakeOn(offer);
            return;
        }
        var quest = QuestManager.takenFurnitureQuest.Last(taken => ThingsFor(taken).All(CanGet));
        foreach (var thing in ThingsFor(quest))
        {
            Find((NPCAlias)quest.owner);
            visits.Give(thing, $"{(NPCAlias)quest.owner}");
        }
        if (quest.requirement.Find(wish => !wish.OnValidate()) is { } payment)
            Choose((NPCAlias)quest.owner, new giveMoneyAspect(quest, payment.money.moneyAmount));
        he.Expect(quest.isDone, quest.id);

        static bool CanGet(ItemEnum thing) =>
            !$"{thing}".EndsWith("questOnly", StringComparison.Ordinal) || itemLibrary.getTotalItemCount(thing) > 0;
    }

    public void MeetCravings() => NightByNight(() =>
    {
        if (QuestManager.takenNgidamQuest is [var craving])
        {
            FindHerAtHome();
            visits.Give(ThingsFor(craving)[0], $"{Wife}");
        }
        return GameData.WIFE_PREGNANTLEVEL >= GameData.wifeMaxPregnantLevel;
    }, "the last craving");

    public void Birth()
    {
        GameData.energy = GameData.maxEnergy;
        he.Sleep();
        he.ReadOn(() => Habits.Popup is babyName);
        player.Wait(0.5f);
        player.Type("Ayu");
        he.ReadOn();
        he.Expect(GameData.WIFE_HASBABY, "a birth");
    }

    /// He gives the town its day nursery first.
    public void FirstRomance()
    {
        var nursery = Missions.Open.First(mission => mission.Building == villageBuildings.daycare);
        foreach (var (item, count) in nursery.Materials.Things) GameData.INVENTORY_ITEM[(int)item] += count;
        visits.Enter(nameof(sceneName.inside_balaiDesa), _ => true);
        he.Visit(popupName.missionBoard);
        he.Press("build");
        he.Press("yes");
        he.ReadOn();
        he.Expect(nursery.isDone(), "a day nursery");
        Romance($"Romance01_{Wife}");
    }

    /// When the child is big.
    public void SecondRomance()
    {
        BuyDress(WifeScenes.RomanceCostumes[Wife]);
        Romance($"Romance02_{Wife}");
    }

    /// She tries it on in the boutique, and he likes it.
    public void BuyDress(int number)
    {
        var dress = WifeCostumeLibrary.instance.ReferenceWifeCostumeList[number];
        GameData.coupon += dress.price;
        visits.Enter(nameof(sceneName.inside_buTik), _ => true);
        he.Visit(popupName.buyWifeClothing);
        TryOn(dress);
        he.ReadOn(() => Habits.Popup is buyWifeCostumeMenu);
        player.Wait(0.5f);
        he.Press("yes");
        he.ReadOn();
        he.Expect(dress is { IsOwned: true, IsWorn: true }, "a new dress");
    }

    /// From her wardrobe at home.
    public void ChangeDress(int number)
    {
        var dress = WifeCostumeLibrary.instance.ReferenceWifeCostumeList[number];
        FindHerAtHome();
        he.AskFor(popupName.useWifeClothing, "lemariIstri");
        TryOn(dress);
        he.ReadOn();
        he.Expect(dress.IsWorn, "another dress");
    }

    /// He asks today and gets it tomorrow.
    public void AskHerToMake(string textKey)
    {
        FindHerAtHome();
        he.AskFor(popupName.husbandRequestPopup, $"{Wife}");
        he.Press(TextLibrary.showText(textKey));
        visits.Sleep();
        FindHerAtHome();
        he.Use($"{Wife}");
        he.ReadOn();
        he.Expect(GameData.HUSBAND_REQUEST == -1, "what she has made");
    }

    /// The first room, or the next level of the one she has. The furniture is fetched by car.
    public void BuildBusiness(wifeBusinessRoom kind)
    {
        var room = new WifeRoom(kind, GameData.WIFEROOM_LEVEL + 1);
        foreach (var skill in room.Skills) GameData.WIFE_SKILL[(int)skill] = Math.Max(GameData.WIFE_SKILL[(int)skill], room.Level);
        foreach (var (item, count) in room.Plan!.Materials.Things) GameData.INVENTORY_ITEM[(int)item] += count;
        (GameData.GARAGE_COMPLETE, GameData.ABILITIES_DATA[(int)AbilityId.normalCar], GameData.currentCarProfile) =
            (true, 1, carProfileEnum.normalcar);
        visits.Enter(Upstairs, part => part == dayPart.morning);
        GameData.energy = GameData.maxEnergy;
        if (room.Level == 1) he.AskFor(popupName.itemBuild, "wiferoomBuildingPoint");
        else he.AskFor(popupName.wifeBusinessRoom, "WifeRoomPoint");
        he.Press(room.Level == 1 ? $"{kind}" : "upgrade");
        he.Press("yes");
        he.ReadOn();
        he.Expect(WifeRoom.Built == room, "her business");
    }

    private void TryOn(wifeCostume dress) =>
        he.Press($"{TextDisplayHelper.DisplayUIText(UITextDisplay.TRY)} {TextLibrary.showText(dress.CostumeName)}");

    private void Romance(string title)
    {
        var (romance, her) = (CutsceneLibrary.GetCustsceneFromList(title)!, NPCDataLibrary.getCharacter(Wife)!);
        her.relationshipXp = Math.Max(her.relationshipXp, GameData.m_requiredXP[romance.heartRequirement - 1]);
        DataLoader.ReviewNPCRelationship(her);
        FindHerAtHome(dayPart.night);
        Choose(Wife, new runCutsceneAspect(romance.cutsceneFor));
        he.Expect(Seen(romance.cutsceneFor), title);
    }

    private void FindHerAtHome(dayPart? time = null)
    {
        he.ReadOn();
        for (var tries = 0; player.Scene.Name != House || player.Scene.Find($"/characters/{Wife}") == null
            || GameData.daypart != (time ?? GameData.daypart); tries++)
        {
            he.Expect(tries < 3, "an evening at home");
            if (tries > 0) visits.Sleep();
            visits.Enter(House, part => part == dayPart.night);
        }
    }

    /// He is there early in the hour, so that nobody leaves before he has walked up to him.
    private void Find(NPCAlias who)
    {
        visits.Find(who);
        GameData.currentTime -= GameData.currentTime % 60;
    }

    /// A stranger wants to be talked to first.
    private void TakeOn(Quest offer)
    {
        var owner = (NPCAlias)offer.owner;
        visits.GetToKnow(owner);
        for (var talks = 0; !offer.isActive; talks++)
        {
            he.Expect(talks < 3, offer.id);
            Find(owner);
            Choose(owner, new giveQuestAspect(offer, QuestManagerType.FurnitureQuest));
        }
    }

    /// Somebody who has other news tells them instead.
    private void Choose(NPCAlias who, OptionAspect choice)
    {
        he.Use($"{who}");
        if (Habits.Popup is NPCOptionPopup menu)
        {
            player.Wait(0.1f);
            var place = menu.Tree().OfType<NPCOptionButton>().ToList().FindIndex(button => button.Name == OptionLabels.Of(choice));
            he.Expect(place >= 0, $"\"{OptionLabels.Of(choice)}\" with {who}");
            Answer(place);
        }
        he.ReadOn();
    }

    /// By its number, which needs no scrolling.
    private void Answer(int place)
    {
        player.Wait(0.3f);
        player.Press($"D{place + 1}", 0.1f);
    }

    private void NightByNight(Func<bool> isOver, string what)
    {
        for (var nights = 0; !isOver(); nights++)
        {
            he.Expect(nights < MostNights, what);
            visits.Sleep();
        }
    }

    private static ItemEnum[] ThingsFor(Quest quest) =>
        [.. quest.requirement.Where(wish => wish.item.itemID >= 0 && !wish.OnValidate()).Select(wish => (ItemEnum)wish.item.itemID)];

    private static bool Seen(cutsceneTitleEnum title) => GameData.EVENT_COMPLETED[(int)title] > 0;
}
