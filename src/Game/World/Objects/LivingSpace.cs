namespace CoreGame;

/// <summary>The door of a lodging: the player's own opens, others are for rent, and the house can be bought.</summary>
public sealed class LivingSpace(SceneThing thing) : interactiveObject(thing)
{
    private const int House = 3;
    private const int FriendsNeeded = 6, HeartsNeeded = 2, QuestsNeeded = 5, DebtIsSettled = 10;
    private static readonly NPCAlias[] owners = [NPCAlias.PakSoleh, NPCAlias.MpokLela, NPCAlias.BuTuti, NPCAlias.PakSoleh];

    public string sceneToLoad => Way?.To ?? "";
    public int LivingspaceLevel { get; } = SceneThing.Count(thing.Level);
    public NPCAlias livingspaceOwner => owners[LivingspaceLevel];
    public int entryFee => LivingspaceLevel < House ? GameData.kosanRent[LivingspaceLevel] : GameData.kosanBuy[LivingspaceLevel];
    public override string Caption => TextDisplayHelper.DisplaySceneName(sceneToLoad);
    public override string LeadsTo => sceneToLoad;
    protected override bool WorksWithoutPower => true;

    /// <summary>The first home and the house are lit only while the player lives there, the house also only with power.
    /// The others always have other guests.</summary>
    public override bool? HasLight => LivingspaceLevel switch
    {
        0 => GameData.KOSAN == 0,
        House => GameData.OwnsHouse && GameData.utilityBillIsPaid,
        _ => true,
    };

    public override void Start()
    {
        base.Start();
        if (GameData.KOSAN == LivingspaceLevel && StoryFacts.IsLeaderCelebrated) AddSecondSign();
        else AddArrow();
        NPCPortraitLibrary.PrepareAsset(livingspaceOwner.ToString());
    }

    public override void interactWithBuilding()
    {
        if (tutorialManager.IsRunning(tutorialEnum.goingToBuilding)) tutorialManager.checkForNextStep(Entity.Name);
        var texts = $"{Scene.Name}_{Entity.Name}";
        if (GameData.KOSAN == LivingspaceLevel) GoIn();
        else if (LivingspaceLevel >= House) Sell();
        else if (GameData.OwnsHouse) Say($"{texts}_alreadyHaveHomeStatement");
        else if (GameData.money < entryFee) Say($"{texts}_moneyNotEnoughStatement");
        else Offer(entryFee > 0 && GameData.DAY == (int)dayEnum.Sunday
            ? "LivingSpace_rentTomorrowStatement" : $"{texts}_entryFeeStatement");
    }

    /// <summary>Adds a sign that is seen from everywhere, because during the celebration this door is the only way out.</summary>
    private void AddSecondSign() =>
        Scene.Add("secondArrowObject", new(0, 2.6f), parent: Entity).Add(new Sign(Icons.Get("notice"), bobs: true));

    /// <summary>Going home ends the celebration of the new leader, so the player is asked first.</summary>
    private void GoIn()
    {
        if (StoryFacts.IsLeaderCelebrated) _gamebase.confirmToLeave();
        else GoThrough();
    }

    /// <summary>Offers the house only to a player with enough friends, finished quests and money, also for his debt.</summary>
    private void Sell()
    {
        var (friends, quests) = (NPCDataLibrary.getFriendshipNumber(HeartsNeeded), GameData.QUEST_DAILY_QUESTCOMPLETEDCOUNT);
        if (GameData.CURRENT_WEEK < DebtIsSettled) Say("LivingSpace_debtNotSettledStatement");
        else if (GameData.money < entryFee) Say("LivingSpace_notEnoughMoneyForHouseStatement");
        else if (GameData.money + GameData.BANK_MONEY_SAVING - entryFee < GameData.DebtOfThisWeek)
            Say("LivingSpace_debtNotSettledStatement");
        else if (friends < FriendsNeeded)
            Speak(Text("LivingSpace_friendshipNeededStatement"),
                $"{Text("LivingSpace_friendshipNeededStatement2")}\n({friends}/{FriendsNeeded})");
        else if (quests < QuestsNeeded) Speak($"{Text("LivingSpace_QuestNeededStatement")}\n({quests}/{QuestsNeeded})");
        else Offer("LivingSpace_buyHouseStatement");
        CheckGuidanceBuyingHouse();
    }

    /// <summary>Ends the guidance to the house, because the player knows now what he needs to buy it.</summary>
    private static void CheckGuidanceBuyingHouse()
    {
        if (QuestManager.GetGuidanceQuest(GuidanceQuestType.BuyingHouse) is not { isOtherConditionDone: false } quest) return;
        quest.isOtherConditionDone = true;
        QuestManager.addQuestToNewNotice(quest);
        QuestManager.normalizeGuidanceQuestOwner();
        ArrowPointer.DisableTarget();
    }

    private void Offer(string key) =>
        _gamebase.InstantiatePopup(popupName.livingspace,
            new livingspacePacket(Text(key), entryFee, LivingspaceLevel, sceneToLoad, livingspaceOwner));

    private void Say(string key) => Speak(Text(key));

    private void Speak(params string[] lines)
    {
        var owner = livingspaceOwner.ToString();
        _gamebase.startConversation(lines, [.. lines.Select(_ => owner)], [.. lines.Select(_ => nameof(expressionOption.Normal))], "Anonim",
            null);
    }

    private string Text(string key) => TextDisplayHelper.replacePlaceholderText(TextLibrary.showText(key), "$entryfee", Written.Number(entryFee));
}
