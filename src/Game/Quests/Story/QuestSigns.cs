/*
 * Works out from saved progress and taken quests whether a character has something new for the
 * player. HasStep covers stories and errands, and KeepsHoliday covers the two holidays. Nothing is
 * changed here, so the answers can be asked for at any time and follow the progress arrays. Those
 * arrays hold 1 at the index of each step that is done, and most holiday conditions ask for one
 * step done and a later one open.
 */
using static CoreGame.Chain;
using static CoreGame.CommonQuestType;

namespace CoreGame;

/// <summary>Decides which residents carry a sign because they have the next step of a story or a holiday for the player.</summary>
internal static class QuestSigns
{
    public static bool HasStep(string npcName)
    {
        // A name that belongs to no resident gets no sign here; scene characters such as the
        // orphans are known only to the holiday methods.
        if (gameBase.instance?.isInSpecialScene() == true || NPCDataLibrary.getCharacter(npcName) is not { } resident) return false;
        if (QuestManager.takenCommonQuest.Exists(quest => quest.owner == (int)resident.alias && quest.isNotifQuestInNPC)) return true;
        return NewErrandOf(resident.alias) != null || resident.alias switch
        {
            NPCAlias.UstadzDidi => IsWitness(BaskoroQuest3),
            NPCAlias.Rara => IsWitness(BaskoroQuest4),
            _ => false,
        };

        // A witness carries a sign only while BaskoroQuest2 is taken and his own statement is
        // neither taken nor done, and only if his friendshipStatus is above 0.
        bool IsWitness(CommonQuestType statement) =>
            resident.friendshipStatus > 0 && Taken(BaskoroQuest2) && IsStillToAsk(statement);
    }

    /// <summary>The quest that a resident gives only once in a game, as soon as the player talks to him; null when there is none
    /// now.</summary>
    public static CommonQuestType? NewErrandOf(NPCAlias resident)
    {
        // The access flag keeps the errand from being offered again after the quest has left the
        // taken list.
        CommonQuestType? errand = resident switch
        {
            NPCAlias.BuNoer when !GameData.GET_FRIDGE_ACCESS => QuestKulkasBuNoer,
            _ => null,
        };
        return errand is { } quest && !Taken(quest) && !TutorialManagerGlobal.isRunning ? quest : null;
    }

    /// <summary>
    /// The season is tested first, so progress left over from a holiday shows no signs outside it.
    /// </summary>
    public static bool KeepsHoliday(BigEventTypeName eventType, string npcName) => eventType switch
    {
        BigEventTypeName.EidAdha => OrphansFeast.IsSeason && PreparesEid(npcName),
        BigEventTypeName.LunarNewYear => timeTool.isLunarNewYear() && PreparesNewYear(npcName),
        _ => false,
    };

    private static bool PreparesEid(string npcName)
    {
        var done = GameData.IDUL_ADHA_2025_EVENT;
        // True between the first step and the second, while the first quest is still taken; the
        // three neighbours below depend on it.
        var collects = done is [1, 0, ..] && Taken(IdulAdha2025Quest1);
        // Residents are matched by their exact alias, and other scene characters in lower case.
        // PakSoleh has a sign at several points: once Biscuits is 1, for example, he keeps it
        // until IdulAdha2025Quest1 is taken.
        return npcName switch
        {
            nameof(NPCAlias.PakSoleh) => done[OrphansStep.Biscuits] == 1 && IsStillToAsk(IdulAdha2025Quest1)
                || done[OrphansStep.Envelopes] == 1 && IsStillToAsk(IdulAdha2025Quest5)
                || done[OrphansStep.Receipt] == 1 && IsStillToAsk(IdulAdha2025Quest6)
                || done[OrphansStep.Grass] == 1 && done[OrphansStep.FeastHeld] == 0,
            nameof(NPCAlias.Nopandi) => collects && IsStillToAsk(IdulAdha2025Quest2),
            nameof(NPCAlias.Alex) => collects && IsStillToAsk(IdulAdha2025Quest3),
            nameof(NPCAlias.BuTuti) => collects && IsStillToAsk(IdulAdha2025Quest4),
            _ => npcName.ToLowerInvariant() switch
            {
                "anakyatim" => done[OrphansStep.Biscuits] == 0,
                "penjualkurban" => done[OrphansStep.Envelopes] == 1 && done[OrphansStep.Receipt] == 0
                    && Taken(IdulAdha2025Quest5),
                _ => false,
            },
        };
    }

    private static bool PreparesNewYear(string npcName)
    {
        var done = GameData.LUNAR_EVENT;
        var helps = Taken(GuidanceQuestType.Lunar2025NewYear02);
        // MpokLela loses her sign as soon as LunarQuest05 is taken, even though her step is still
        // open. The pattern for "nenektuaimlek" wants indices 1 to 4 done and index 5 open,
        // whatever index 0 holds.
        return npcName switch
        {
            nameof(NPCAlias.PakTatang) => Needs(LunarQuest01),
            nameof(NPCAlias.Tio) => Needs(LunarQuest02),
            nameof(NPCAlias.BuTuti) => Needs(LunarQuest03),
            nameof(NPCAlias.PakSoleh) => Needs(LunarQuest04),
            nameof(NPCAlias.MpokLela) =>
                IsNext(LunarStep.Dressed, GuidanceQuestType.Lunar2025NewYear04) && !Taken(LunarQuest05),
            _ => npcName.ToLowerInvariant() switch
            {
                "nenektuaimlek" => LunarNewYear.IsTimeToPromise
                    || done is [_, 1, 1, 1, 1, 0, ..] && helps,
                "lunar_barongsaiimlek" => IsNext(LunarStep.LionMet, GuidanceQuestType.Lunar2025NewYear03)
                    || IsNext(LunarStep.Accepted, GuidanceQuestType.Lunar2025NewYear05),
                // Oma Lien shows the player the way to the others
                "lunar_omalien" => true,
                "pemainbarongsai" => gameBase.IsReadyMinigameLunarNewYear(),
                _ => false,
            },
        };

        // All four errands open together after the promise, so they can be done in any order.
        bool Needs(CommonQuestType errand) => done[LunarStep.Promised] == 1 && helps && IsStillToAsk(errand);
        // For step 5 this wants done[4] to be 1 and done[5] to be 0. The step must be at least 1,
        // as the one before it is read.
        bool IsNext(int step, GuidanceQuestType guide) => done[step - 1] == 1 && done[step] == 0 && Taken(guide);
    }

    /// <summary>True for a quest that is neither taken nor done.</summary>
    private static bool IsStillToAsk(CommonQuestType type) =>
        !Taken(type) && QuestManager.StepOf(type) is var (story, step) && story[step] == 0;
}
