/*
 * Opens any popup by the name of a sample, in a game state rich enough to fill it. Names lists the
 * samples; Open first restores a well-advanced game through PlayForWeeks and then either runs the
 * sample's own action from `others` or opens the popup of that name with the packet from `data`.
 * The helpers below change the static game state further, for a new game, a marriage, a late game
 * or a room, and then open the popup, since it has to find that state when it is built. Everything
 * needs a running gameBase.instance. Some helpers click buttons only later, while the host runs.
 */
using System.Numerics;
using CoreGame;
using Tirovan.Engine;

namespace Tirovan.Tests.Ui;

/// <summary>Every popup as a player meets it well into the game, with the longest name and the largest sums. A new popup that needs data
/// also needs a sample here.</summary>
public static class PopupSamples
{
    /// <summary>
    /// PlayForWeeks gives the player this name. OpenInNewGame replaces it by a short one.
    /// </summary>
    public const string PlayerName = "Muhammadwawa";

    /// <summary>
    /// Holds functions, not finished packets, because the dictionary is built only once: texts and
    /// LongestName must be looked up in the language set when the sample opens. Some functions also
    /// change the game, such as Garden and PetHouse, and they run before the popup is created. A
    /// popup without an entry is opened with null.
    /// </summary>
    private static readonly Dictionary<popupName, Func<object>> data = new()
    {
        [popupName.generalNotice] = () => new noticePacket(TextLibrary.showText("tX_getMoneyRentalShop", "99999")),
        [popupName.ModularConfirmation] = () => new ModularConfirmPacket
        {
            IsdescOnlyParent = false, iconImage = "art/ui/coin.svg", titleTx = TextLibrary.showText("tx_rewardFridge"),
            sureTx = TextLibrary.showText("tX_buyHintWithCoupon", "5"), descTx = TextLibrary.showText("tX_noCouponItem"),
        },
        [popupName.abilitySelection] = () => new popupOriginPacket(popupName.bagPopup, (int)AbilityId.fishingRod),
        [popupName.abilityReward] = () => new AbilityItem(abilityEnum.wateringCan),
        [popupName.generalReward] = () => new RewardItem(LongestName),
        [popupName.multipleRewards] = () => new multipleRewardPacket([new(LongestName, 2)]),
        [popupName.petHouse] = () => PetHouse(1),
        [popupName.petTraining] = Pupil,
        [popupName.petFollow] = () => Tamed(petAlias.cat01),
        [popupName.petName] = () => Tamed(petAlias.dog01),
        [popupName.petInventory] = () => Tamed(petAlias.rusa02),
        [popupName.fishing] = () => new fishingPacket(fishingLocation.bojonglima),
        [popupName.training] = () => new trainingPacket { type = skillType.management, price = 40, TrainingQuestion = "tX_courseQuestion" },
        [popupName.craftingMenu] = () => new craftingObjectPacket(1),
        [popupName.itemBuild] = () => itemToBuild.cowHouse,
        [popupName.gardeningSlot] = () => Garden(new() { potType = 3, potCondition = 2, plantID = 2, plantAge = 3, plantCondition = 4 }),
        [popupName.blackscreen] = () => new BlackScreenPacket(TextLibrary.showText("tX_someTimeLater"), 3),
        [popupName.exitToMainMenu] = () => new popupOriginPacket(popupName.bagPopup, "mainMenu"),
        [popupName.startQuest] = () => new giveQuestAspect(Errand(), QuestManagerType.DailyQuest),
        [popupName.remindQuest] = () => new reminderAspect(Errand()),
        [popupName.endQuest] = Errand,
        [popupName.questReward] = Errand,
        [popupName.CGscene] = () => new CGScenePacket("FirstMeet_Isma"),
        [popupName.livingspace] = () =>
            new livingspacePacket(TextLibrary.showText("tX_kosan2Info"), 500, 3, "inside_rumah", NPCAlias.BuNoer),
        [popupName.NPCOption] = Options,
        [popupName.giveOption] = () => new giveOptionPacket
        {
            optionDialogue = new() { portrait = portraitOption.Tio, TextByLanguage = [TextLibrary.showText("tX_carGasBreakDown")] },
            choices = [Choice("UIX_YES"), Choice("tX_notToday")],
        },
    };

    /// <summary>Samples that need more than a popup's name.</summary>
    private static readonly Dictionary<string, Action> others = new()
    {
        ["conversation"] = () => Stage.startConversation(TextLibrary.showText("tX_guidanceQuestSmsDetail_20"), "BuNoer"),
        ["bag-new"] = () => OpenInNewGame(popupName.bagPopup),
        ["cupboard-new"] = () => OpenInNewGame(popupName.cupboard),
        ["CupboardInstant-new"] = () => OpenInNewGame(popupName.CupboardInstant),
        ["UpgradeBagPopup-new"] = () => OpenInNewGame(popupName.UpgradeBagPopup),
        ["sell-new"] = () => OpenInNewGame(popupName.sell, ItemEnum.CincinNikah),
        ["petHouse-site"] = () => Stage.InstantiatePopup(popupName.petHouse, PetHouse(0)),
        ["chickenHouse-question"] = () => Press(popupName.chickenHouse, "buy"),
        ["praying-question"] = () => Press(popupName.praying, "Fortune"),
        ["fisheryMenu-stocked"] = () =>
        {
            (FishFarm.Nets[0], FishFarm.Nets[1]) = (new((int)ItemEnum.ikanEkorPedang, 75), new((int)ItemEnum.IkanAyamAyam, 40));
            // The nets and this stock must be in place before Press, which opens the menu at once.
            GameData.INVENTORY_ITEM[(int)ItemEnum.IkanSapuSapu] = 12;
            Press(popupName.fisheryMenu);
        },
        ["bag-item"] = () => Press(popupName.bagPopup, itemLibrary.GetItemName(ItemEnum.Roti)),
        ["bag-question"] = () => Press(popupName.bagPopup, itemLibrary.GetItemName(ItemEnum.CincinNikah), "bin"),
        ["CupboardInstant-fridge"] = () => Press(popupName.CupboardInstant, TextLibrary.showText("tX_kulkasTitle")),
        ["refrigatorPopUp-cupboard"] = () => Press(popupName.refrigatorPopUp, "cupboard tab"),
        ["gardeningSlot-pots"] = () => Press(popupName.gardeningSlot, Garden(new()), itemLibrary.GetItemName(ItemEnum.potBesar)),
        ["gardeningSlot-seeds"] = () =>
            Press(popupName.gardeningSlot, Garden(Plot.With(ItemEnum.potBesar)), itemLibrary.GetItemName(ItemEnum.benih_Pisang)),
        ["gardeningSlot-bed"] = () => Stage.InstantiatePopup(popupName.gardeningSlot, Garden(new() { isLandPatch = true })),
        ["gardeningSlot-ripe"] = () => Stage.InstantiatePopup(popupName.gardeningSlot,
            Garden(new() { isLandPatch = true, potCondition = 1, plantID = 8, plantAge = 14, plantCondition = 9 })),
        ["craftingMenu-upgrade"] = () => Press(popupName.craftingMenu, new craftingObjectPacket(0), "upgrade"),
        ["itemBuild-house"] = () => Stage.InstantiatePopup(popupName.itemBuild, itemToBuild.parentHouse2),
        ["itemBuild-toy"] = () =>
        {
            // AsHusband sets this name to empty and PlayForWeeks does not touch it, so the sample
            // sets it itself and does not depend on what was opened before.
            GameData.BABY_NAME = "Ayu";
            Stage.InstantiatePopup(popupName.itemBuild, itemToBuild.gardeningToy);
        },
        ["buyGasolinePopup"] = () => WithCarAndFamily(popupName.buyGasolinePopup),
        ["carTravelingMenu"] = () => WithCarAndFamily(popupName.carTravelingMenu),
        ["carTravelingMenu-family"] = () => WithCarAndFamily(popupName.carTravelingMenu)
            .Add(new FamilyQuestion(new(Car.All[0], Destination.Town, Destination.Campus), () => { })),
        ["babyName"] = () => AsHusband(popupName.babyName),
        ["husbandRequestPopup"] = () => AsHusband(popupName.husbandRequestPopup),
        ["buyWifeClothing"] = () => AsHusband(popupName.buyWifeClothing),
        ["buyWifeClothing-tried"] = () => AsHusband(popupName.buyWifeClothing, 1),
        ["useWifeClothing"] = () => AsHusband(popupName.useWifeClothing),
        ["wifeBusinessRoom"] = () => AsHusband(popupName.wifeBusinessRoom),
        ["itemBuild-upgrade"] = () => AsHusband(popupName.itemBuild, itemToBuild.wifeBusiness),
        ["itemBuild-businesses"] = () => AsHusband(popupName.itemBuild, itemToBuild.wifeBusiness, changesBusiness: true),
        ["conversation_wifeBusiness"] = () => Stage.startConversationWifeRewards(
            [TextLibrary.showText("tX_wifeBusiness_giveRewards", "Mas")], ["Sarah"], null, "Anonim", null),
        ["collegeTraining-wife"] = () => WithCarAndFamily(popupName.collegeTraining),
        ["transactionBank-amount"] = () => Press(popupName.transactionBank).Add(new AmountEntry("", 12450, (_, _) => { })),
        ["notice"] = () => Stage._noticeManager.instantiateNotice("inventoryfull", LongestName),
        ["missionBoard-new"] = () => OpenInNewGame(popupName.missionBoard),
        ["smsQuest-inbox"] = () => OpenMessages(),
        ["smsQuest-errand"] = () => OpenMessages(Errand().Texts.SMStitle),
        ["smsQuest-place"] = () => OpenMessages(TextLibrary.showText("tX_guidanceQuestSmsTitle_0")),
        ["smsQuest-letters"] = () => OpenMessages(TextLibrary.showText("tX_guidanceQuestSmsTitle_21"), "guide"),
        ["dailyRewards-due"] = () => DailyReward(),
        ["dailyRewards-twice"] = () => DailyReward("claim"),
        ["dailyRewards-fivefold"] = () => DailyReward("fivefold"),
        ["dailyRewards-opened"] = () => DailyReward("claim", "no"),
        ["hapeCall-new"] = () => OpenInNewGame(popupName.hapeCall),
        ["hapeCall-late"] = () => LateInLife(popupName.hapeCall),
        ["hapeCall-ringing"] = () => LateInLife(popupName.hapeCall, NPCDataLibrary.getNPCName(NPCAlias.UstadzDidi)),
        ["hapeCalendar-new"] = () => OpenInNewGame(popupName.hapeCalendar),
        ["hapeCalendar-late"] = () => LateInLife(popupName.hapeCalendar, "Sunday"),
        ["hapeGojek-new"] = () => OpenInNewGame(popupName.hapeGojek),
        ["hapeGojek-offer"] = () => LateInLife(popupName.hapeGojek, TextLibrary.showText("DSN_inside_warunggaknormal")),
        ["hapeMap-new"] = () => OpenInNewGame(popupName.hapeMap),
        ["hapeMap-late"] = () => LateInLife(popupName.hapeMap, NPCDataLibrary.getNPCName(NPCAlias.Isma)),
        ["hapeTirovaners-new"] = () => OpenInNewGame(popupName.hapeTirovaners),
        ["hapeTirovaners-wife"] = () => LateInLife(popupName.hapeTirovaners),
        ["hapeTirovaners-friend"] = () => LateInLife(popupName.hapeTirovaners, "Tio"),
        ["hapePlayerStatus-new"] = () => OpenInNewGame(popupName.hapePlayerStatus),
        ["hapePlayerStatus-late"] = () => LateInLife(popupName.hapePlayerStatus, TextLibrary.showText("UIX_ABILITIES")),
        ["hapePregnancy-new"] = () => OpenInNewGame(popupName.hapePregnancy),
        ["hapePregnancy-wife"] = () => LateInLife(popupName.hapePregnancy),
        ["hapePregnancy-child"] = () => LateInLife(popupName.hapePregnancy, TextLibrary.showText("tX_child")),
        ["hapePregnancy-skills"] = () => LateInLife(popupName.hapePregnancy, TextLibrary.showText("tX_wifeSkills")),
        ["hapeGallery-new"] = () => OpenInNewGame(popupName.hapeGallery),
        ["hapeGallery-late"] = () => LateInLife(popupName.hapeGallery),
        ["hapeGallery-picture"] = () => LateInLife(popupName.hapeGallery, nameof(CGenum.marriedNabila)),
        ["searchItemHintPopup"] = () =>
        {
            // The name is entered when a tween of 0.1 seconds ends, not at once. The tween changes
            // nothing and serves only as a delay, so the host must run at least that long before
            // the result can be seen.
            var search = (searchItemHintMenu)Press(popupName.searchItemHintPopup);
            App.Tweens.Run(search, 0, 1, 0.1f, _ => { }).Then(() => search.onItemNameChanged(itemLibrary.GetItemName(ItemEnum.Roti)));
        },
        ["searchItemHintPopup-page"] = () => Watched(popupName.searchItemHintPopup, "SearchHint", nameof(ItemEnum.kawat)),
        ["hapeHint-cooking"] = () => Watched(popupName.hapeHint, "Cooking", ""),
        ["fishingHint-page"] = () => Watched(popupName.fishingHint, "Fishing", "river"),
        ["giftingHint-page"] = () => Watched(popupName.giftingHint, "Gifting", "Isma"),
        ["warungHint-page"] = () => Watched(popupName.warungHint, "Warung", "Tatang"),
        ["apartmentMessagePopup"] = () => OpenWithoutRoom(popupName.apartmentMessagePopup),
        ["apartmentOptionPopup"] = () => OpenWithoutRoom(popupName.apartmentOptionPopup),
        ["apartmentMessagePopup-visit"] = () => Show(new apartmentMessagePopup(new Apartment { Name = "Jessica's Studio" })),
        ["apartmentMessagePopup-refused"] = () => Show(new apartmentMessagePopup(new Apartment { Settings = { CAN_RECEIVE_MESSAGE = false } })),
        ["apartmentMessagePopup-letters"] = () => OpenAtHome(popupName.apartmentMessagePopup),
        ["apartmentMessagePopup-letter"] = () => OpenAtHome(popupName.apartmentMessagePopup).Add(new MessageReader(Letter, isSent: false)),
        ["apartmentMessagePopup-report"] = () => OpenAtHome(popupName.apartmentMessagePopup).Add(new ReportPanel(Letter)),
        ["apartmentOptionPopup-rules"] = () => OpenAtHome(popupName.apartmentOptionPopup),
        ["apartmentOptionPopup-rule"] = () => Press(popupName.apartmentOptionPopup, "new rule"),
        ["apartmentEditor"] = () =>
        {
            // Gives two of every piece of furniture in the inventory array before the editor is
            // built. The plan is shared by the editor and the RoomView in the stage, so both work
            // on the same room.
            Array.Fill(GameData.APARTMENT_INVENTORY, 2);
            var plan = new RoomPlan(new(), SceneFile.Load("inside_apartment"));
            Show(new apartmentEditor(plan, Stage.Entity.Add(new RoomView(plan)), static () => { }));
        },
        ["coupons"] = () => Press(popupName.hapeMain).Add(new couponPanelConfirmation())
            .initializeCouponPanelConfirmation("", 5, _ => { }, popupName.hapeHint, "tX_buyHintWithCoupon"),
        ["ModularConfirmation-picture"] = () => Stage.InstantiatePopup(popupName.ModularConfirmation, new ModularConfirmPacket
        {
            IsdescOnlyParent = false, IsdescWithSprite = true, iconLargeImage = "art/ui/bicycle.svg",
            sureSpriteTx = TextLibrary.showText("tX_chooseVehicles"), descSpriteTx = TextLibrary.showText("tX_getVehicle"),
        }),
        ["referralPopup-students"] = () => ReferralSamples.Open("tX_murid", -1, "student", "missing"),
        ["referralPopup-code"] = () => ReferralSamples.Open("tX_guru", -1),
        ["referralPopup-mentor"] = () => ReferralSamples.Open("tX_guru", 130),
        ["referralPopup-learnt"] = () => ReferralSamples.Open("tX_guru", 600),
        ["portraits"] = () => Show(new NPCPotraitController("Nabila")),
        ["conversationOption"] = () => Show(new conversationOptionPopup()),
    };

    /// <summary>
    /// True from a LateInLife sample until the next Open, which then has to end the late game
    /// before it sets up anything else.
    /// </summary>
    private static bool isLate;

    /// <summary>Saving a bad ending would end the game that all the others need,
    /// and names are only changed in the village office.</summary>
    public static IEnumerable<string> Names =>
        PopupTemplates.Names.Except([popupName.saveBadEnding, popupName.playerName])
            .Select(name => name.ToString()).Union(others.Keys).Order();

    private static gameBase Stage => gameBase.instance!;
    /// <summary>
    /// Only what trashButton.IsOrdinary accepts. The list is filtered again at each use.
    /// </summary>
    private static InventoryItemBase[] Items => [.. itemLibrary.instance.ReferenceItemList.Where(trashButton.IsOrdinary)];
    /// <summary>
    /// The item whose translated name has the most characters, so the choice can change with the
    /// language; of equally long names the first wins. It counts characters, not the width on the
    /// screen. The library must hold at least one ordinary item, or the result is null in spite of
    /// the exclamation mark.
    /// </summary>
    public static InventoryItemBase LongestName => Items.MaxBy(item => TextLibrary.showText(item.itemName).Length)!;

    /// <summary>
    /// Opens one sample by its name from Names. The late game must end first, so that PlayForWeeks
    /// writes into the game that comes back and not into the one being dropped. An entry in
    /// `others` goes before the plain popup of the same name: "babyName" is opened through
    /// AsHusband. A name that is neither in `others` nor in popupName makes Enum.Parse throw.
    /// </summary>
    public static void Open(string sample)
    {
        if (isLate) Phone.LateGame.End();
        isLate = false;
        PlayForWeeks();
        if (others.TryGetValue(sample, out var open)) open();
        else Stage.InstantiatePopup(Enum.Parse<popupName>(sample), data.GetValueOrDefault(Enum.Parse<popupName>(sample))?.Invoke());
    }

    /// <summary>
    /// Opens a hint page as if coming from the hint app. The strings travel as one array, for
    /// instance "Fishing" and "river", and an empty last string is passed on like any other.
    /// </summary>
    private static void Watched(popupName topic, params string[] hint) =>
        Stage.InstantiatePopup(topic, new popupOriginPacket(popupName.hapeHint, hint));

    /// <summary>
    /// Writes the common state for all samples. It overwrites the fields named here and resets no
    /// others, so what one sample has changed elsewhere, such as a marriage, can still be there in
    /// the next. A sample that depends on another field has to set it itself.
    /// </summary>
    private static void PlayForWeeks()
    {
        (GameData.money, GameData.coupon, GameData.energy, GameData.currentTime) = (GameData.MONEY_LIMIT, 9999, 70, 600);
        // Set again for each sample, because OpenInNewGame changes it.
        GameData.playerName = PlayerName;
        (GameData.KOSAN, GameData.GET_FRIDGE_ACCESS, GameData.BACKPACK_SLOT, GameData.selectedJob) =
            (2, true, 15, (int)jobType.PenjagaWarnet);
        (GameData.CRAFTING_PLACE, GameData.TUTORIAL_COMPLETED[9], GameData.fishingRodData) = ([1, 1, 1], 1, [0, 12, 3, 7]);
        // Marks these tools as owned. The watering can is not among them; Garden adds it for its
        // own samples.
        foreach (var tool in (AbilityId[])[AbilityId.fishingRod, AbilityId.toolbox, AbilityId.bicycle])
            GameData.ABILITIES_DATA[(int)tool] = 1;
        // Marks the lesson of each kind of tool as done.
        foreach (var kind in ToolKind.All) GameData.TUTORIAL_COMPLETED[(int)kind.Lesson] = 1;
        GameData.daypart = dayPart.morning;
        // Every sixth ordinary item, which fills the lists without showing the whole library.
        var some = Items.Where((_, i) => i % 6 == 0).ToArray();
        // The index within this selection decides place, count and expiry. For i = 3 a consumable
        // goes into the fridge, 996 pieces with expiry 4; anything else goes into the inventory
        // with the same numbers. For i = 9 it is 990 with expiry 1, because i % 9 starts again at
        // zero.
        foreach (var (i, item) in some.Index())
        {
            int[] counts = i % 3 == 0 && item.type == itemTypeEnum.consumable ? GameData.REFRIGATOR_ITEM : GameData.INVENTORY_ITEM;
            // Falling counts keep the stacks apart and, for the first items, at three digits.
            counts[item.libraryIndex] = 999 - i;
            GameData.INVENTORY_ITEM_EXPIRED[item.libraryIndex] = GameData.REFRIGATOR_ITEM_EXPIRED[item.libraryIndex] = 1 + i % 9;
        }
        // Makes a new bag of 15 usable places before it is filled, so nothing carried in the last
        // sample remains.
        GameData.Backpack = BagSlot.Make(GameData.BACKPACK_SLOT, GameData.MAX_BACKPACK_SLOT);
        // Roti and CincinNikah must be in the bag, because the samples "bag-item" and
        // "bag-question" click them by name. With the longest name and up to nine others this
        // makes at most 12 stacks for 15 places, so some stay empty.
        int[] carried =
            [(int)ItemEnum.Roti, (int)ItemEnum.CincinNikah, LongestName.libraryIndex, .. some.Take(9).Select(item => item.libraryIndex)];
        foreach (var (place, item) in carried.Index()) GameData.Backpack[place] = new(item, 99);
    }

    /// <summary>Opens a popup for a married player. His wife has a workshop and two dresses, and their child is due.</summary>
    private static void AsHusband(popupName popup, object? data = null, bool changesBusiness = false)
    {
        (GameData.MARRIED, GameData.WIFE_ID, GameData.currentCarProfile) = (1, (int)NPCAlias.Sarah, carProfileEnum.junkcar);
        (GameData.WIFE_PREGNANTLEVEL, GameData.WIFE_HASBABY, GameData.BABY_NAME, GameData.CHILD_GROWTHLEVEL) = (100, false, "", 0);
        (GameData.WIFEROOM_COMPLETE, GameData.WIFEROOM_TYPE, GameData.WIFEROOM_LEVEL) = (true, (int)wifeBusinessRoom.CraftingWorkshop, 1);
        // Marks costumes 2 and 5 as owned. "buyWifeClothing-tried" passes 1, which is not one of
        // them.
        GameData.WIFE_COSTUMES[(int)WifeAlias.Sarah, 2] = GameData.WIFE_COSTUMES[(int)WifeAlias.Sarah, 5] = 1;
        (GameData.WIFE_SKILL, GameData.HUSBAND_REQUEST, GameData.HUSBAND_REQUEST_TODAY) = ([1, 1, 0, 0, 1, 0, 0], -1, false);
        // Written each time, also when false, so that "itemBuild-businesses" does not change what
        // "itemBuild-upgrade" shows; the two differ in nothing else.
        GameData.WIFE_BUSINESS_ROOM_CHANGE = changesBusiness;
        Stage.InstantiatePopup(popup, data);
    }

    /// <summary>
    /// Throws away what PlayForWeeks has just set up and opens the popup for a player who has only
    /// three pieces of one item. `carried` lets "sell-new" put CincinNikah in the bag instead of
    /// the usual Roti.
    /// </summary>
    private static void OpenInNewGame(popupName popup, ItemEnum carried = ItemEnum.Roti)
    {
        // Kept across the reset, so that the sample appears in the language that is being tested.
        var language = GameData.language;
        GameData.Reset();
        // The data of the characters is reset by a call of its own, in addition to GameData.Reset.
        NPCDataLibrary.resetNPCData(NPCAlias.none);
        (GameData.language, GameData.playerName, GameData.Backpack[0]) = (language, "Ujang", new((int)carried, 3));
        Stage.InstantiatePopup(popup);
    }

    /// <summary>
    /// Makes the given slot the only one in the garden and returns the packet for it, hence the
    /// index 0. It is called while the arguments for opening the popup are worked out, so garden,
    /// watering can and stock are ready in time.
    /// </summary>
    private static gardenSlotPacket Garden(plantSlot slot)
    {
        (plantLibrary.instance.plantSlotList, GameData.ABILITIES_DATA[(int)AbilityId.wateringCan]) = ([slot], 1);
        // Twelve of each pot and each seed, so that the samples "gardeningSlot-pots" and
        // "gardeningSlot-seeds" find the item they click.
        foreach (var thing in Plot.Pots.Concat(Seeds.seedList)) GameData.INVENTORY_ITEM[(int)thing] = 12;
        return new(0, slot.isLandPatch);
    }

    /// <summary>
    /// For popups without data. A string right after the popup's name is taken as a button and not
    /// as data, since C# prefers the conversion to string over that to object.
    /// </summary>
    private static menuBase Press(popupName name, params string[] buttons) => Press(name, data: null, buttons);

    /// <summary>
    /// Opens a popup, clicks the named buttons in turn and returns the popup, so that callers can
    /// add a page to it. All this happens at once, before another frame runs. Buttons that appear
    /// only later need a wait, as in DailyReward and LateInLife.
    /// </summary>
    private static menuBase Press(popupName name, object? data, params string[] buttons)
    {
        Stage.InstantiatePopup(name, data);
        // Remembered before the clicks: the search and the result stay with this popup even if a
        // click opens another one.
        var popup = Stage.PopUpObject!;
        (popup as InventoryPopup)?.updateInventory();
        // Each name is looked up only after the click before it, because that click may have
        // created the button: "bag-question" selects the item first and then finds "bin". The
        // first widget of that name is taken, and a missing one throws.
        foreach (var button in buttons) popup.Tree().First(widget => widget.Name == button).Click();
        return popup;
    }

    /// <summary>
    /// Opens the daily rewards and clicks the given buttons once the page for claiming is there.
    /// The method returns before that, so the clicks follow only while the host runs.
    /// </summary>
    private static void DailyReward(params string[] buttons)
    {
        GameData.EVENT_COMPLETED[(int)cutsceneTitleEnum.intro05] = 1;
        (GameData.loginRewardsDay, GameData.lastLoginRewardDate) = (8, $"{App.Clock.Now.AddDays(2).Ticks}");
        // No buttons are passed here, because they would be looked for before the page exists.
        var popup = Press(popupName.dailyRewards);
        popup.Run(async cancel =>
        {
            // The buttons belong to the ClaimPage, so it has to be in the tree before the first
            // search. After that they are clicked one after the other without a pause: "claim"
            // must bring up "no" at once.
            await Wait.Until(() => popup.Tree().OfType<ClaimPage>().Any(), 1, cancel);
            foreach (var button in buttons) popup.Tree().First(widget => widget.Name == button).Click();
        });
    }

    private static petData Tamed(petAlias alias)
    {
        // Must come before the pet is read, since it brings the pet's data to the highest values
        // of its kind.
        NPCDataLibrary.ConformPetDataToMaxByType(alias);
        return PetSystem.Pet(alias)!;
    }

    /// <summary>A deer that has one skill in each state of training.</summary>
    private static petData Pupil()
    {
        // Starts from the fully trained deer and then lowers single values, so the skills not
        // named here stay at their highest.
        var deer = Tamed(petAlias.rusa01);
        (deer.training_carryItemXP, deer.training_giveItemXP, deer.itemKitType) = (7, 0, -1);
        // Two of each, written in one chained assignment.
        GameData.INVENTORY_ITEM[(int)ItemEnum.itemKit] = GameData.INVENTORY_ITEM[(int)ItemEnum.makananRusa] = 2;
        return deer;
    }

    /// <summary>
    /// Prepares the house at index 1 with the given level and returns the packet for the same
    /// index. Level 0 is the sample "petHouse-site", level 1 the plain "petHouse". Both deer are
    /// tamed on the way, rusa02 here and rusa01 through Pupil, which also becomes the current big
    /// pet.
    /// </summary>
    private static petHousePacket PetHouse(int level)
    {
        Tamed(petAlias.rusa02);
        (GameData.petHouses, GameData.currentBigPetAlias) = ([0, level], Pupil().alias);
        return new(1);
    }

    /// <summary>
    /// Fills the inbox with one errand and two guidance quests, opens it and clicks through to a
    /// message. The lists are replaced first, so no quests from elsewhere are mixed in.
    /// </summary>
    private static void OpenMessages(params string[] buttons)
    {
        (QuestManager.takenDailyQuest, QuestManager.takenGuidanceQuest) = ([Errand()], []);
        // The samples "smsQuest-place" and "smsQuest-letters" click titles by their text, so the
        // quests given here have to supply these titles.
        QuestManager.Give(GuidanceQuestType.MeetWithGirls);
        QuestManager.Give(GuidanceQuestType.CitizenLetters02);
        Press(popupName.smsQuest, buttons);
        // The quests are needed only while the popup is opened and its buttons are clicked.
        // Removing them keeps them out of the samples that follow.
        QuestManager.resetQuestData();
    }

    /// <summary>Opens an app for a player who knows the whole town and has a family. The other samples get their own game back.</summary>
    private static void LateInLife(popupName app, params string[] buttons)
    {
        // Must come before the popup is created, because the app has to find the late game when it
        // opens.
        Phone.LateGame.Begin();
        Stage.InstantiatePopup(app);
        var popup = Stage.PopUpObject!;
        // Makes the next Open end the late game.
        isLate = true;
        popup.Run(async cancel =>
        {
            // While the popup is still fully transparent nothing is clicked. As in DailyReward,
            // the clicks come after this method has returned, so the host has to run before the
            // wanted page is seen.
            await Wait.Until(() => popup.Opacity > 0, 1, cancel);
            foreach (var button in buttons) popup.Tree().First(widget => widget.Name == button).Click();
        });
    }

    /// <summary>
    /// Gives the player a car with fuel, a wife and a named child, and opens the popup. It returns
    /// the popup so that "carTravelingMenu-family" can lay its question on top.
    /// </summary>
    private static menuBase WithCarAndFamily(popupName name)
    {
        (GameData.currentCarProfile, GameData.ABILITIES_DATA[(int)AbilityId.junkCar]) = (carProfileEnum.junkcar, 1);
        (GameData.MARRIED, GameData.WIFE_ID, GameData.BABY_NAME, GameData.BRING_FAMILY) = (1, (int)NPCAlias.Nabila, "Asep", [1, 0]);
        (GameData.BRANDON_ARRESTED_EVENT[3], GameData.BRANDON_ARRESTED_EVENT[4], GameData.currentGasolineValue[1]) = (1, 1, 30);
        return Press(name);
    }

    /// <summary>
    /// Builds a new quest at each call, so that samples do not share progress. The content is
    /// fixed: three IkanMas for Tio, with 300 and five Apel as the reward. "smsQuest-errand" relies
    /// on this, because it reads the title from one errand and clicks it in an inbox that holds
    /// another.
    /// </summary>
    private static Quest Errand()
    {
        var quest = new Quest { managerType = QuestManagerType.DailyQuest, canBeCanceled = true };
        quest.InitiateQuest((int)NPCAlias.Tio, QuestType.NormalQuest, QuestCategory.Fishing,
            [new(itemLibrary.Get(ItemEnum.IkanMas), 3, false)], [new(300, (int)ItemEnum.Apel, 5)]);
        return quest;
    }

    /// <summary>
    /// Offers a talk, a quest and the fridge at once, to show different kinds of options together.
    /// </summary>
    private static NPCOptionPacket Options()
    {
        // Uses Tio if he is in the scene already and places him only if not, so that he does not
        // stand there twice.
        var tio = Stage.Scene.Find("/characters/Tio") ?? NPCPlacer.instantiateNPC(new(NPCAlias.Tio, Vector2.Zero, Direction.front));
        // Runs once Tio is certain to be there and before the conversation option is made from
        // him.
        SceneDialogueManager.generateNPCDialogueForTheScene();
        OptionAspect[] options =
            [new conversationAspect(tio.Get<NPCInteraction>()!), new giveQuestAspect(Errand(), QuestManagerType.DailyQuest),
                new fridgeAspect()];
        return new() { NPCGameObject = tio, buttonIdentifierList = [.. options.Select(option => new NPCOption("", option))] };
    }

    /// <summary>
    /// The text is already translated when it goes in, so the list needs just one entry, whatever
    /// the language.
    /// </summary>
    private static choiceItem Choice(string key) => new() { TextByLanguage = [TextLibrary.showText(key)] };

    /// <summary>
    /// A letter of nearly the greatest length, made anew at each use. "Knock twice." has 12
    /// characters and takes 13 with its space, so n copies give 13 * n - 1 and stay below the
    /// limit: a limit of 130 would give 10 copies and 129 characters.
    /// </summary>
    private static ApartmentMessage Letter => new()
    {
        SenderRoomId = "103", DestinationRoomId = "12", Neighbour = "Pak Tatang: Not for Sale",
        Message = string.Join(' ', Enumerable.Repeat("Knock twice.", ApartmentMessage.LongestText / 13)),
    };

    private static void OpenWithoutRoom(popupName popup)
    {
        // The empty list means that the player has no room, in contrast to OpenAtHome.
        GameData.localApartments = [];
        Press(popup);
    }

    /// <summary>Opens a popup in the player's own room.
    /// The room is also written into the database, so that the neighbours send their welcome.</summary>
    private static menuBase OpenAtHome(popupName popup)
    {
        // Room 12 is also where Letter is sent to, so letter and home fit together.
        var home = new Apartment { _id = "home", RoomId = "12", Name = "Home", Language = GameData.language };
        // Room 103 is the sender of Letter, which gives the list of rules an entry about that
        // neighbour.
        home.Settings.LIST_FILTERED.Add(new() { ROOMID = "103", CAN_SEND_MESSAGE = true });
        GameData.localApartments = [home];
        Wait.Run(() => MongoHelper.InsertOne(new("Rooms", "Apartments", document: home)));
        return Press(popup);
    }

    /// <summary>
    /// Shows a popup that has been built by hand, without InstantiatePopup, so that the sample can
    /// choose the constructor's arguments. The popup is placed in the interface and made the
    /// current one before Open runs, so Open already finds it in its place.
    /// </summary>
    private static void Show(menuBase popup)
    {
        Stage.PopUpObject = Stage.Scene.Interface.Popups.Add(popup);
        popup.Open(Stage);
    }
}
