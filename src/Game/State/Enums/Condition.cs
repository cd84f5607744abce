namespace CoreGame;

/// <summary>The conditions that strangers, talks, messages and ways can have in content files; `Conditions` checks them. Unknown words are
/// read as `never`.</summary>
public enum Condition
{
    never, isMarried, isSingle, fast, fastIsOver, HotelGuests, BaskoroQuestArrested, BrandonArrested, TirovanNewLeader,
    news_leader, news_kidnapped, VillageHall, petshop, daycare, cardealer, kuntiSate, kuntiPaku, dukunAkik, dukunCincin,
    checkQuestGhostfish, nasiPakeMieToVoucherBelanja, pudingLeleTobenihPisang, guruPengganti, beforeNissa, susterPengganti, BaskoroQuest2,
    BaskoroQuest5, BaskoroQuest6, BaskoroQuest7, PakWiryo, IdulAdha2025AnakYatim, IdulAdha2025, IdulAdha2025PenjualKurban,
    hisDegree, newspaperWalks, newspaperWaits, treeRustles, evidence, herDegree, bloodhound, bothLetters,
    hasLetter, beforeSecondDate, notExpecting, wifeIsBack, wifeIsBackForDays,
    // What she and the player have been through together, and parts of married life; new talks about them come days apart
    engaged, afterFirstDate, afterSecondDate, afterHoneymoon,
    expecting, smallChild, smallChildForDays, toddler, growingChild, schoolchild, isLeader,
    // Feasts, on the day itself
    EidFitr, EidAdha, Christmas, LunarNewYear, IndependenceDay, Valentine,
}
