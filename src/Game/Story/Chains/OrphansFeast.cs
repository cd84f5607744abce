using static CoreGame.Chain;
using static CoreGame.CommonQuestType;
using static CoreGame.OrphansStep;

namespace CoreGame;

/// <summary>Three orphans want to give a feast at Eid al-Adha, and the town secretly helps them. The story begins when the player buys
/// their biscuits, ends with the feast, and comes back every year.</summary>
public static class OrphansFeast
{
    private const int BiscuitPrice = 25, Leftovers = 5;
    private const string Talks = "IdulAdha2025";
    private const int FirstYear = 2025;
    public const ItemEnum Envelope = ItemEnum.amplop_Sumbangan_questonly;

    private static int[] Steps => GameData.IDUL_ADHA_2025_EVENT;
    private static ref int YearOfFeast => ref GameData.orphansFeastYear;
    private static SaveConfirmPacket AfterTheErrands =>
        new(info2Text: TextLibrary.showText("tX_SaveConfirmInfo3"), savecontinueText: TextLibrary.showText("UIX_SAVE"));

    public static bool IsSeason => timeTool.isOnBeforeEidAdha() || timeTool.isOnEidAdha();

    /// <summary>The option that starts one step: buying from the children, hearing Pak Soleh or one of the donors, or chasing the
    /// goats.</summary>
    public static functionAspect Offer(int number) =>
        new(NPCOptionButtonFunctionsEnum.IdulAdha2025, null, BigEventTypeName.EidAdha, number);

    public static functionAspect Offer(NPCAlias resident) =>
        Offer(resident switch { NPCAlias.Nopandi => Nopandi, NPCAlias.Alex => Alex, NPCAlias.BuTuti => BuTuti, _ => Envelopes });

    public static void Accept(int number) => _ = number switch
    {
        Biscuits => BuyBiscuits(),
        Nopandi or Alex or BuTuti => Ask(IdulAdha2025Quest1 + number - Envelopes)(),
        Receipt => ChaseGoats(),
        _ => HearPakSoleh(),
    };

    /// <summary>Plays the next step if it is one of Pak Soleh's. True when he speaks or the feast begins.</summary>
    public static bool HearPakSoleh() => Follow(
        When(IsNext(Envelopes, after: Biscuits), Ask(IdulAdha2025Quest1)),
        When(IsNext(Receipt, after: Envelopes), Ask(IdulAdha2025Quest5)),
        When(IsNext(Grass, after: Receipt), Ask(IdulAdha2025Quest6)),
        When(IsNext(FeastHeld, after: Grass),
            PlayThroughSavePrompt("02_MasakBersama", PrepareFeast, AfterTheErrands)));

    /// <summary>Continues the story after one of its cutscenes. True when the scene has to be restarted.</summary>
    public static bool GoOnAfterScene()
    {
        if (!IsNext(FeastHeld, after: Grass))
        {
            if (IsNext(Envelopes, after: Biscuits) && !Taken(IdulAdha2025Quest1))
                Give(GuidanceQuestType.IdulAdha2025, showReminder: true)();
            return false;
        }
        Array.Fill(Steps, 1);
        (Mark(cutsceneTitleEnum.IdulAdha2025Event1) + Mark(cutsceneTitleEnum.IdulAdha2025Event2))();
        GameData.orphansOweThanks = true;
        return true;
    }

    /// <summary>What the children give the player when he leaves the feast, once; null when they owe him nothing.</summary>
    public static multipleRewardPacket? TakeThanks()
    {
        if (!GameData.orphansOweThanks) return null;
        (GameData.orphansOweThanks, GameData.GOAT_IDUL_ADHA) = (false, true);
        var thanks = Enumerable.Repeat(ItemEnum.sate, Leftovers).Select(satay => new QuestReward(0, (int)satay, 0)).ToList();
        if (NPCDataLibrary.getPet(nameof(petAlias.kambing02)) is { hasHome: false } littleGoat)
            thanks.AddRange([new(littleGoat), new(0, (int)ItemEnum.petNametag, 0)]);
        return new(thanks);
    }

    /// <summary>Gives the player the seller's receipt once he has caught all the goats.</summary>
    public static void ReceiveReceipt()
    {
        if (!IsNext(Receipt, after: Envelopes) || !Taken(IdulAdha2025Quest5)
            || GameData.idulAdhaMinigameScore < GameData.GOATS_TO_CATCH) return;
        gameBase.StartExtraDialogue(Talks, "EndIdulAdha2025_minigame", new multipleRewardPacket(
            [.. GameData.IdulAdha2025_MinigameReward.Select(item => new QuestReward(0, item, 0))], null, BigEventTypeName.EidAdha));
    }

    /// <summary>Runs after a load and every night. Clears last year's feast for this year's; unfinished errands are removed when the season
    /// ends, and come back with the next one.</summary>
    public static void NormalizeIdulAdha2025Event()
    {
        // The player has not left by the gate, for example because he was too tired
        if (TakeThanks() is { } thanks) Tell("tX_finishBigEvent", thanks)();
        // Older saved games noted the year only with the town's feast
        if (IsDone(FeastHeld) && YearOfFeast == 0) YearOfFeast = GameData.BIGEVENT[(int)BigEventTypeName.EidAdha];
        if (IsSeason && IsDone(FeastHeld) && YearOfFeast < timeTool.YearOfEid) Array.Clear(Steps);
        if (IsSeason) GiveBack();
        // Without a known date, the holiday may not be over yet
        else if (RealDate.IsKnown && adTool.CheckForInternetConnection() && !IsDone(FeastHeld)) Withdraw();
        GameData.GOAT_IDUL_ADHA |= IsDone(FeastHeld) && YearOfFeast >= FirstYear;
    }

    /// <summary>The year is noted before the feast, since a game that is saved here may be continued in another year.</summary>
    private static void PrepareFeast() => (GameData.CURRENT_COSTUME, YearOfFeast) = (0, timeTool.YearOfEid);

    private static bool BuyBiscuits()
    {
        if (GameData.money < BiscuitPrice)
        {
            gameBase.instance?.startConversation(TextLibrary.showText("tX_dontHaveMoney"));
            return false;
        }
        GameData.Spend(BiscuitPrice);
        soundLibrary.playSound(soundEnum.money);
        Steps[Biscuits] = 1;
        return Play("01_BeliBiskuit", Mark(cutsceneTitleEnum.IdulAdha2025Event1))() || Do(() => GoOnAfterScene())();
    }

    private static bool ChaseGoats()
    {
        if (gameBase.instance is not { } stage) return false;
        GameData.minigameData = new goatChasePacket { backToScene = stage.GetSceneName(), backToPosition = stage.PlayerPlace };
        stage.instantlyGoToScene(nameof(sceneName.minigame_IdulAdha));
        return true;
    }

    /// <summary>Starts the talk that leads to an errand, and gives the errand at its end.</summary>
    private static Beat Ask(CommonQuestType errand) => () =>
    {
        if (Taken(errand)) return false;
        gameBase.StartExtraDialogue(Talks, $"Start{Talks}_{errand - IdulAdha2025Quest1 + 1}", () => GiveErrand(errand, showReminder: true));
        return true;
    };

    /// <summary>Envelopes that the player has earned but neither has nor has given to Pak Soleh.</summary>
    public static int MissingEnvelopes => QuestManager.GetCommonQuest(IdulAdha2025Quest1) is not { } errand ? 0
        : Steps[Nopandi] + Steps[Alex] + Steps[BuTuti]
            - errand.reqItemsAmount.GetValueOrDefault(Envelope) - itemLibrary.getTotalItemCount(Envelope);

    /// <summary>Gives an errand, and replaces the envelopes that the player had earned before the errand was lost.</summary>
    private static void GiveErrand(CommonQuestType errand, bool showReminder)
    {
        QuestManager.Give(errand, showReminder);
        for (var missing = MissingEnvelopes; missing > 0; missing--) StoryThings.Give(Envelope);
    }

    private static void GiveBack()
    {
        if (IsNext(Envelopes, after: Biscuits) && !Taken(GuidanceQuestType.IdulAdha2025))
        {
            // Before the first envelope, the player has to hear from Pak Soleh what they are for
            if (Taken(IdulAdha2025Quest1) || Steps[Nopandi] + Steps[Alex] + Steps[BuTuti] > 0)
                GiveErrand(IdulAdha2025Quest1, showReminder: false);
            else QuestManager.Give(GuidanceQuestType.IdulAdha2025);
        }
        if (IsNext(Receipt, after: Envelopes)) GiveErrand(IdulAdha2025Quest5, showReminder: false);
        if (IsNext(Grass, after: Receipt)) GiveErrand(IdulAdha2025Quest6, showReminder: false);
    }

    /// <summary>Removes the errands when the season is over; the children send satay as thanks. The steps stay, so the player goes on there
    /// next year.</summary>
    private static void Withdraw()
    {
        var errands = QuestManager.takenCommonQuest.FindAll(quest => quest.questType is >= IdulAdha2025Quest1 and <= IdulAdha2025Quest6);
        if (errands.Count == 0 && !Taken(GuidanceQuestType.IdulAdha2025)) return;
        errands.ForEach(QuestManager.RemoveCommonQuest);
        QuestManager.RemoveGuidanceQuest(GuidanceQuestType.IdulAdha2025);
        foreach (var paper in (ItemEnum[])[Envelope, ItemEnum.kwitansiPembelianKurban_questonly])
            itemLibrary.removeFirstItems(paper, itemLibrary.getTotalItemCount(paper));
        GameData.INVENTORY_ITEM[(int)ItemEnum.sate] += Leftovers;
        Remark.Think("tX_orphansFeastMissed", $"{Leftovers}");
    }

    private static bool IsDone(int step) => Steps[step] == 1;
    private static bool IsNext(int step, int after) => IsDone(after) && !IsDone(step);
}
