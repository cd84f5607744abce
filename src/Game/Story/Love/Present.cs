namespace CoreGame;

/// <summary>The one present that a resident takes in a day.</summary>
internal static class Present
{
    public const int MostHearts = 8;
    private const int FinestGain = 15, BirthdayTimes = 3, DropsTheThing = 2, BringsBread = 3;
    /// <summary>Residents who do not fast in Ramadan.</summary>
    private static readonly NPCAlias[] notFasting =
        [NPCAlias.BangTigor, NPCAlias.Alex, NPCAlias.Jessica, NPCAlias.Asih, NPCAlias.Joko, NPCAlias.Julia];

    public static void Offer(HandOver gift, InventoryItemBase item)
    {
        var (resident, isBirthday) = (gift.Resident, NPCDataLibrary.isCurrentNPCHaveBirthday(gift.Resident));
        var reaction = ReactionOf(resident, item);
        var (change, answers) = Answer(resident, reaction);
        if (gift.Thing is ItemEnum.parcelHadiahIstimewa or ItemEnum.Bolen_Lilit) change = FinestGain;
        if (isBirthday) change *= BirthdayTimes;
        var talk = HurtThanks(resident) ?? WorriedThanks(resident) ?? ThanksForKolak(gift) ?? Thanks();
        if (!Friendship.WaitsForWedding(resident)) Friendship.Grow(resident, change);
        else if (!SceneDialogueManager.Mourns(resident))
            talk = talk.With(TextLibrary.showText(Turns.Next("tX_increaseRelationship_canOnlyLevelAfterMarriage")));
        resident.hasReceivedGift = true;
        gift.Take(Math.Min(change, MostHearts));
        if (LessonSpeaks) return;
        gift.Stage.startConversation(talk, $"{resident.alias}", FollowUp(gift, reaction));
        if (isBirthday && gift.Stage.PopUpObject is DialogueSystem popup) popup.StarParticle.Visible = true;

        Talk Thanks()
        {
            var inFast = ThanksBeforeSunset(resident, item, reaction);
            if (!isBirthday) return inFast ?? Talk.Of([Turns.Next(answers)]);
            var forBirthday = BirthdayWords(resident, reaction);
            return inFast?.After(forBirthday) ?? forBirthday;
        }
    }

    /// <summary>How much the resident likes the item. Everybody loves a parcel.</summary>
    private static reactionEnum ReactionOf(NPCData resident, InventoryItemBase item) =>
        (ItemEnum)item.libraryIndex is ItemEnum.parcelHadiah or ItemEnum.parcelHadiahIstimewa or ItemEnum.Bolen_Lilit
            ? reactionEnum.spesial
            : Array.Find(item.NPCReaction, taste => taste.NPCName == resident.alias)?.NPCReaction ?? reactionEnum.biasa;

    private static (int Change, Dialogue Answers) Answer(NPCData resident, reactionEnum reaction) => reaction switch
    {
        reactionEnum.benci => (-2, resident.reactionBenci),
        reactionEnum.suka => (3, resident.reactionSuka),
        reactionEnum.favorit => (5, resident.reactionFavorit),
        reactionEnum.spesial => (8, resident.reactionSpesial),
        _ => (1, resident.reactionBiasa),
    };

    private static Talk? HurtThanks(NPCData resident) =>
        CheatingFoundOut.HurtsStill(resident.alias) ? Talk.Of([Turns.Next(resident.greetings.caught)]) : null;

    private static Talk? WorriedThanks(NPCData resident) => TownNews.IsWorried(resident)
        ? Talk.Of([]).With(TextLibrary.showText($"{TownNews.Worry}_present"), $"{resident.alias}", nameof(expressionOption.Sad))
        : null;

    private static Talk BirthdayWords(NPCData resident, reactionEnum reaction) =>
        Talk.Of(reaction == reactionEnum.benci ? resident.birthdayOhWell : resident.birthdayThanks,
            NPCDataLibrary.getBirthDayReactionDialogue(reaction), $"{resident.alias}", expressionOption.Happy);

    /// <summary>The thanks of a resident who fasts and keeps the food for later; null when he does not. His own words alternate with common
    /// ones.</summary>
    private static Talk? ThanksBeforeSunset(NPCData resident, InventoryItemBase item, reactionEnum reaction)
    {
        if (item.type != itemTypeEnum.consumable || reaction == reactionEnum.benci || !timeTool.IsFastingHour
            || notFasting.Contains(resident.alias)) return null;
        var thanks = Dialogue.Of(resident.alias.ToPortrait(), TextLibrary.showText(Turns.Next("tX_presentInFast")), expressionOption.Happy);
        return Talk.Of([resident.fast.TextByLanguage.Length > 0 ? Turns.Next(resident.fast, thanks) : thanks]);
    }

    /// <summary>The thanks for a kolak in Ramadan, which speak of fasting; null for other presents.</summary>
    private static Talk? ThanksForKolak(HandOver gift) => gift.Thing == ItemEnum.Kolak && timeTool.IsFast()
        && ExtraDialogueLibrary.instance.Find("Ramadhan2024", StoryFacts.IsWife(gift.Resident.alias) ? "Wife" : $"{gift.Resident.alias}")
            is { NPCDialogue: [var thanks, ..] } ? Talk.Of(thanks.dialogueScript) : null;

    /// <summary>What follows the thanks: an empty cup, as long as the player collects cups, and from Kakek Sen a hint.</summary>
    private static object? FollowUp(HandOver gift, reactionEnum reaction)
    {
        var getsCup = gift.Thing == ItemEnum.Kolak && !GameData.PLAYER_GET_CANDIED_FRUITS_BUSINESS;
        var cup = getsCup ? NPCPlacer.Rewards(ItemEnum.KolakCup) : null;
        return gift.Resident.alias == NPCAlias.KakekSen ? new giveItemToNPCPacket(NPCAlias.KakekSen, reaction, cup) : cup;
    }

    /// <summary>True during the first presents of the opening, which have their own scenes.</summary>
    private static bool LessonSpeaks =>
        (GameData.INTRO_CUTSCENE_BRIDGE_STATE == IntroBridge.AtTheBoard && tutorialManager.IsRunning(tutorialEnum.draggingObject)
            && tutorialManager.currentStep >= DropsTheThing)
        || TutorialManagerGlobal.GetStepBuyRotiToOmegamart() == BringsBread;
}
