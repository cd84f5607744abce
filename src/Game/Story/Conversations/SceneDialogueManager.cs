namespace CoreGame;

/// <summary>Gives the residents of the scene something to say that fits the place, the hour and how well they know the player.</summary>
public static class SceneDialogueManager
{
    private const int SomeDays = 3;

    public static void generateNPCDialogueForTheScene()
    {
        if (App.Scenes.Current is not { } scene) return;
        foreach (var character in scene.WithTag("NPC"))
        {
            if (character.Get<NPCInteraction>() is not { } interaction) continue;
            if (NPCDataLibrary.getCharacter(character.Name) is not { } resident) continue;
            GiveTalks(interaction, resident);
            NPCPortraitLibrary.PrepareAsset(character.Name);
        }
    }

    /// <summary>Fills in what a resident can say now. New talks come first, beginning with those that fit only this place and moment; then
    /// come old ones, the longest unheard first, but a little shuffled.</summary>
    internal static void GiveTalks(NPCInteraction interaction, NPCData resident)
    {
        var talks = TalksOf(resident, interaction.Scene.Name).ToLookup(talk => IsNew(resident, talk));
        var heard = talks[false].OrderBy(talk => Recency(resident, talk)).ToArray();
        var again = heard.Index().OrderBy(talk => talk.Index + App.Random.Next(heard.Length / 2 + 1)).Select(talk => talk.Item);
        interaction.SetConversations(talks[true].OrderByDescending(Urgency).ThenByDescending(Rarity).Concat(again).Select(talk => Said(resident, talk)));
    }

    /// <summary>What the wife says in bed: something new, or else what she has not said for the longest time.</summary>
    internal static Talk? TalkInBed(NPCData wife, string scene) => TalksOf(wife, scene)
        .Where(talk => talk is { NPCCondition: DialogueBundle.NPCOption.NPCIsMarried, TimeOfDay: dayPart.midnight })
        .Select(talk => Said(wife, talk)).MinBy(talk => HeardTalks.Recency(talk.Key));

    /// <summary>The introduction of a stranger, which then counts as heard. Null for somebody who has introduced himself before.</summary>
    internal static Talk? Introduce(NPCData resident, string scene)
    {
        if (HeardTalks.HasTalked(resident)
            || TalksOf(resident, scene).FirstOrDefault(talk => talk.NPCCondition == DialogueBundle.NPCOption.FirstMeet) is not { } words)
            return null;
        var talk = Said(resident, words);
        HeardTalks.Note(talk.Key);
        Greeting.CountIntroduction(resident);
        return talk;
    }

    private static Talk Said(NPCData resident, DialogueBundle talk) => Talk.Of(talk.dialogueScript) with
    {
        Key = HeardTalks.KeyOf(resident.alias, talk), IsOfTheirLife = IsOfTheirLife(talk) && IsNew(resident, talk),
        IsChapter = IsChapter(talk, resident),
    };

    private static bool IsNew(NPCData resident, DialogueBundle talk) => Recency(resident, talk) < 0;
    private static int Recency(NPCData resident, DialogueBundle talk) => HeardTalks.Recency(HeardTalks.KeyOf(resident.alias, talk));

    internal static IEnumerable<DialogueBundle> TalksOf(NPCData resident, string scene)
    {
        var all = ConversationLibrary.instance.ReferenceConversationList
            .Where(talks => Mourns(resident) ? IsForWidow(talks) : talks.dialogueFor == resident.alias)
            .SelectMany(talks => talks.characterDialogues).ToArray();
        // A resident who has had a letter from the player has an introduction of his own
        var introduction = HeardTalks.HasTalked(resident) ? null
            : all.Where(talk => talk.NPCCondition == DialogueBundle.NPCOption.FirstMeet && IsTrueNow(talk)).MaxBy(talk => talk.If != null);
        var fitting = introduction != null ? [introduction]
            : all.Where(talk => FitsRole(talk, resident.alias, scene) && FitsHere(talk, scene)
                && FitsHeart(talk, resident) && FitsFamily(talk, resident.alias, scene) && IsTrueNow(talk) && IsDue(talk, resident));
        var suitable = Turns.Fitting(fitting, talk => Array.TrueForAll(talk.dialogueScript, Turns.Suits));
        return Turns.Fitting(suitable, talk => Turns.IsTactful(talk.dialogueScript[0]));

        bool IsTrueNow(DialogueBundle talk) => talk.If?.IsTrue(resident.alias) != false;
    }

    /// <summary>Lets the first talk about a date or the honeymoon come tomorrow.</summary>
    internal static void WaitForTomorrow() => GameData.LAST_TALK_OF_LIFE = timeTool.getTotalDay() + 1 - SomeDays;

    /// <summary>True when the talk can be told now. There are only two or three talks about each part of married life, so a new one has to
    /// wait for a week. Those about dates and honeymoon come sooner, and a bride speaks of the wedding again just before it.
    /// Neighbours tell their own story once, and with a week between its chapters.</summary>
    private static bool IsDue(DialogueBundle talk, NPCData resident)
    {
        if (!IsNew(resident, talk)) return !talk.IsToldOnce && !IsChapter(talk, resident);
        // The first chapters do not wait, since each can be told only until the next heart
        if (IsChapter(talk, resident))
            return (int)talk.heart < GameData.maxNormalNPCLevel || HeardTalks.DayOf($"chapter/{resident.alias}") == null;
        return !IsOfTheirLife(talk) || !StoryFacts.IsMourning && timeTool.getTotalDay() - GameData.LAST_TALK_OF_LIFE >= talk.If switch
        {
            Condition.engaged when (dayEnum)GameData.DAY is dayEnum.Friday or dayEnum.Saturday && !TownNews.IsFresh("engaged", 1) =>
                GameData.DAY == (int)dayEnum.Saturday ? 0 : 1,
            <= Condition.afterHoneymoon => SomeDays,
            _ => timeTool.DaysPerWeek,
        };
    }

    private static bool IsChapter(DialogueBundle talk, NPCData resident) =>
        talk.heart != heartOption.any && !DataLoader.isBachelorette(resident) && !Mourns(resident);

    private static bool IsOfTheirLife(DialogueBundle talk) => talk.If is >= Condition.engaged and <= Condition.isLeader;

    /// <summary>Talks about the wife's rescue and those of a bride come first, then those that are true only for a while.</summary>
    private static int Urgency(DialogueBundle talk) => talk.If switch
    {
        null or Condition.notExpecting or Condition.beforeSecondDate => 0,
        Condition.wifeIsBack or Condition.wifeIsBackForDays or Condition.engaged => 2,
        _ => 1,
    };

    /// <summary>How many of place, time, day and hearts a talk asks for.</summary>
    private static int Rarity(DialogueBundle talk) => ((bool[])
    [
        talk.location != sceneName.any, talk.TimeOfDay <= dayPart.midnight, talk.Day != DayOption.Any, talk.heart != heartOption.any,
    ]).Count(isAsked => isAsked);

    /// <summary>True for Teh Imas after Kakek Sen's death.</summary>
    internal static bool Mourns(NPCData resident) => resident.alias == NPCAlias.TehImas
        && !GameData.IS_TEH_IMAS_BECOME_BACHELOR && StoryFacts.HasKakekSenDied;
    private static bool IsForWidow(CharacterConversation conversation) => conversation.name == "ImasJanda";

    private static bool FitsRole(DialogueBundle talk, NPCAlias alias, string scene) => talk.NPCCondition switch
    {
        DialogueBundle.NPCOption.none => true,
        // A wife's talks that name no place belong to the family's home
        DialogueBundle.NPCOption.NPCIsMarried =>
            StoryFacts.IsWife(alias) && (talk.location != sceneName.any || gameBase.IsFamilyHome(scene)),
        DialogueBundle.NPCOption.NPCIsWorking => NPCDataLibrary.getWorkplace(alias.ToString()) == scene,
        _ => false,
    };

    private static bool FitsHere(DialogueBundle talk, string scene) =>
        (talk.location == sceneName.any || talk.location.ToString() == scene)
        && (talk.TimeOfDay == GameData.daypart || talk.TimeOfDay is dayPart.none or dayPart.any)
        && (talk.Day == DayOption.Any || (int)talk.Day == GameData.DAY);

    /// <summary>How many hearts she shows: others than the wife keep their distance from a married man.</summary>
    internal static int HeartsShown(NPCData resident)
    {
        const int polite = 2;
        var keepsDistance = DataLoader.isBachelorette(resident) && GameData.MARRIED == 1 && !StoryFacts.IsWife(resident.alias);
        return Math.Min(resident.relationshipLevel, keepsDistance ? polite : GameData.maxRelationshipLevel);
    }

    private static bool FitsHeart(DialogueBundle talk, NPCData resident)
    {
        if (talk.heart == heartOption.any) return true;
        var (asked, level) = ((int)talk.heart, HeartsShown(resident));
        return HasTalksForEveryHeart(resident) ? asked == level
            : Math.Min(asked, GameData.maxNormalNPCLevel) == Math.Min(level, GameData.maxNormalNPCLevel);
    }

    /// <summary>False for most neighbours, who have the same talks from the third heart on.</summary>
    private static bool HasTalksForEveryHeart(NPCData resident) =>
        DataLoader.isBachelorette(resident) || resident.alias is NPCAlias.Joko or NPCAlias.Julia;

    private static bool FitsFamily(DialogueBundle talk, NPCAlias alias, string scene)
    {
        var wife = GameData.MARRIED > 0 ? GameData.Wife : NPCAlias.none;
        return talk.otherCondition switch
        {
            DialogueBundle.specialConditionOption.PlayerIsMarriedToMilah => wife == NPCAlias.Milah,
            DialogueBundle.specialConditionOption.PlayerIsMarriedToIsma => wife == NPCAlias.Isma,
            // The wife's family has only the two kinds of talks above
            _ when (alias, wife, scene) is (NPCAlias.Milah, NPCAlias.Milah, nameof(sceneName.bojongLima_rumahOrangtua))
                or (NPCAlias.UstadzDidi, NPCAlias.Isma, _) => false,
            DialogueBundle.specialConditionOption.PlayerIsBachelor => wife == NPCAlias.none,
            DialogueBundle.specialConditionOption.PlayerIsMarried => wife != NPCAlias.none,
            // Talks for second dates and for the wife's wishes are started elsewhere
            var condition => condition == DialogueBundle.specialConditionOption.none,
        };
    }
}
