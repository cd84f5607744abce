/*
 * Handles taps on extras with a running story, before their everyday talk. Answer calls
 * PlayPartInStory for the normal function: true means that the tap is used up, false that the
 * usual talk should follow. The tests run from the top and the first match decides, though Advise,
 * SellKolak and TakeReport can still return false. Progress is read from GameData and written back
 * there.
 */
namespace CoreGame;

/// <summary>Extras who usually just talk, but do something else while their story runs.</summary>
internal sealed partial class ExtraTap
{
    /// <summary>Plays the extra's part in a story. Returns false when he has only his everyday talk.</summary>
    private bool PlayPartInStory()
    {
        var feast = GameData.IDUL_ADHA_2025_EVENT;
        // The position in LAWYER_NAMES also indexes LAWYER_QUEST_COMPLETE and GRADUATION_COMPLETE,
        // so the three must keep the same order. The names there must be in lower case, or the
        // lowered name finds no match.
        if (Array.IndexOf(GameData.LAWYER_NAMES, name.ToLowerInvariant()) is >= 0 and var lawyer) return Advise(lawyer);
        if (name == JokoAndAsih.Healer) return JokoAndAsih.StartStoryJokoAsih(name);
        if (LunarNewYear.CheckLunarNewYear(name)) return true;
        if (Is(KolakStall.Seller)) return SellKolak();
        if (Is("police")) return TakeReport();
        if (Is("anakMagang") && place == "inside_gym" && gameBase.IsRentalShopReady(place)) Offer(new rentalShopAspect(new(place)));
        else if (Is("anakyatim") && place == "area04" && feast[OrphansStep.Biscuits] == 0) Offer(OrphansFeast.Offer(OrphansStep.Biscuits));
        else if (Is("penjualKurban") && place == "area06" && feast[OrphansStep.Envelopes] == 1 && feast[OrphansStep.Receipt] == 0)
            Offer(OrphansFeast.Offer(OrphansStep.Receipt));
        else return false;
        return true;
    }

    private bool Is(string part) => ExtraOccasions.Says(name, part);

    /// <summary>Each lawyer wants a diploma, then his own kind of proof, and writes a letter for it.</summary>
    private bool Advise(int lawyer)
    {
        if (!QuestManager.isAnyCommonQuestTaken(CommonQuestType.PlayerAccused)) return false;
        // A reference, so the assignments below change the saved array itself. 0 means not begun,
        // 1 begun, and more than 1 that the letter is written. A step is made per tap: with 0 the
        // lawyer only explains the task, even if the dog is already there. Only lawyer 1 is
        // brought to 2 here.
        ref var progress = ref GameData.LAWYER_QUEST_COMPLETE[lawyer];
        if (GameData.GRADUATION_COMPLETE[lawyer] < 1) Say(extra.Saying(lawyer == 0 ? "tX_lawyer1_unGraduated" : "tX_lawyer2_unGraduated"));
        else if (progress == 0)
        {
            progress = 1;
            Say(extra.Saying(lawyer == 0 ? "tX_lawyer1_questStart" : "tX_lawyer2_questStart"));
        }
        else if (progress > 1) Say(extra.Saying("tX_lawyer_letterWritten"));
        else if (lawyer == 1 && FindBloodhound() && GameData.WifeIsAlong)
        {
            progress = 2;
            soundLibrary.playSound(soundEnum.success);
            Say(extra.Saying("tX_lawyer2_questComplete", expressionOption.Happy), NPCPlacer.Rewards(ItemEnum.unGuiltyLetter2_questOnly));
        }
        else Say(extra.Saying(lawyer == 0 ? "tX_lawyer1_questReminder" : "tX_lawyer2_questReminder"));
        return true;
    }

    /// <summary>
    /// Also notes the dog in CURRENT_BLOODHOUND, which happens even when the wife is not along,
    /// because Advise calls this first. Both trainings need at least 20 and the trust must be
    /// exactly 1; 20 and 19 is not enough.
    /// </summary>
    private static bool FindBloodhound()
    {
        if (Array.Find(NPCDataLibrary.petDataList, pet => pet.alias == GameData.currentWalkPetAlias) is not
            {
                alias: petAlias.dog01 or petAlias.dog02, hasHome: true, trustLevel: 1,
                training_FollowPlayerXP: >= 20, training_carryItemXP: >= 20,
            } dog) return false;
        GameData.CURRENT_BLOODHOUND = (int)dog.alias;
        return true;
    }

    private bool SellKolak()
    {
        // Before the player owns the stall, this is false while cups are missing, and the seller
        // just talks. The handover also sets the daily flag, so the owner's first free kolak has
        // to wait until that flag is cleared.
        if (!GameData.PLAYER_GET_CANDIED_FRUITS_BUSINESS) return KolakStall.HandOverForCups();
        Say(extra.Saying("tX_CandiedFruitPlayerOwned"),
            Claim(ref GameData.PLAYER_GET_CANDIED_FRUITS_DAILY) ? NPCPlacer.Rewards(ItemEnum.Kolak) : null);
        return true;
    }

    private bool TakeReport()
    {
        // The errand comes before Baskoro's reminder and is finished without a line from here.
        // Without either quest the policeman has only his everyday talk.
        if (GameData.BRANDON_ARRESTED_EVENT[BrandonStep.ReportFetched] == 0
            && QuestManager.GetGuidanceQuest(GuidanceQuestType.GetReportFromPolice) is { } errand)
            QuestManager.finishGuidanceQuest(errand);
        else if (QuestManager.isAnyCommonQuestTaken(CommonQuestType.BaskoroQuest1))
            Say(extra.Saying("tX_questBaskoroArrested1QuestReminder"));
        else return false;
        return true;
    }
}
