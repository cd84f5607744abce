namespace CoreGame;

/// <summary>The one present that a resident takes in a day.</summary>
internal static class Present
{
    public const int MostHearts = 8;
    private const int FinestGain = 15, BirthdayTimes = 3, DropsTheThing = 2, BringsBread = 3;
    /// <summary>They eat by day in Ramadan, too.</summary>
    private static readonly NPCAlias[] notFasting =
        [NPCAlias.BangTigor, NPCAlias.Alex, NPCAlias.Jessica, NPCAlias.Asih, NPCAlias.Joko, NPCAlias.Julia];

    public static void Offer(HandOver gift, InventoryItemBase item)
    {
        var (resident, isBirthday) = (gift.Resident, NPCDataLibrary.isCurrentNPCHaveBirthday(gift.Resident));
        var reaction = ReactionOf(resident, item);
        var (change, answers) = Answer(resident, reaction);
        if (gift.Thing is ItemEnum.parcelHadiahIstimewa or ItemEnum.Bolen_Lilit) change = FinestGain;
        if (isBirthday) change *= BirthdayTimes;
        var talk = WorriedThanks(resident) ?? ThanksForKolak(gift) ?? Thanks();
        if (Friendship.WaitsForWedding(resident))
            talk = talk.With(TextLibrary.showText(Turns.Next("tX_increaseRelationship_canOnlyLevelAfterMarriage")));
        else Friendship.Grow(resident, change);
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

    /// <summary>Nobody can resist a parcel.</summary>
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

    private static Talk? WorriedThanks(NPCData resident) => TownNews.IsWorried(resident)
        ? Talk.Of([]).With(TextLibrary.showText($"{TownNews.Worry}_present"), $"{resident.alias}", nameof(expressionOption.Sad))
        : null;

    private static Talk BirthdayWords(NPCData resident, reactionEnum reaction) =>
        Talk.Of(reaction == reactionEnum.benci ? resident.birthdayOhWell : resident.birthdayThanks,
            NPCDataLibrary.getBirthDayReactionDialogue(reaction), $"{resident.alias}", expressionOption.Happy);

    /// <summary>Whoever fasts keeps it for later. Somebody's own words take turns with what anybody would say.</summary>
    private static Talk? ThanksBeforeSunset(NPCData resident, InventoryItemBase item, reactionEnum reaction)
    {
        if (item.type != itemTypeEnum.consumable || reaction == reactionEnum.benci || !timeTool.IsFastingHour
            || notFasting.Contains(resident.alias)) return null;
        var thanks = Dialogue.Of(resident.alias.ToPortrait(), TextLibrary.showText(Turns.Next("tX_presentInFast")), expressionOption.Happy);
        return Talk.Of([resident.fast.TextByLanguage.Length > 0 ? Turns.Next(resident.fast, thanks) : thanks]);
    }

    /// <summary>These words speak of fasting.</summary>
    private static Talk? ThanksForKolak(HandOver gift) => gift.Thing == ItemEnum.Kolak && timeTool.IsFast()
        && ExtraDialogueLibrary.instance.Find("Ramadhan2024", StoryFacts.IsWife(gift.Resident.alias) ? "Wife" : $"{gift.Resident.alias}")
            is { NPCDialogue: [var thanks, ..] } ? Talk.Of(thanks.dialogueScript) : null;

    /// <summary>The cup comes back as long as the player collects them, and the elder pays with a hint.</summary>
    private static object? FollowUp(HandOver gift, reactionEnum reaction)
    {
        var getsCup = gift.Thing == ItemEnum.Kolak && !GameData.PLAYER_GET_CANDIED_FRUITS_BUSINESS;
        var cup = getsCup ? NPCPlacer.Rewards(ItemEnum.KolakCup) : null;
        return gift.Resident.alias == NPCAlias.KakekSen ? new giveItemToNPCPacket(NPCAlias.KakekSen, reaction, cup) : cup;
    }

    /// <summary>The first presents of the opening have their own scenes.</summary>
    private static bool LessonSpeaks =>
        (GameData.INTRO_CUTSCENE_BRIDGE_STATE == IntroBridge.AtTheBoard && tutorialManager.IsRunning(tutorialEnum.draggingObject)
            && tutorialManager.currentStep >= DropsTheThing)
        || TutorialManagerGlobal.GetStepBuyRotiToOmegamart() == BringsBread;
}
