namespace CoreGame;

/// <summary>What files can make strangers, talks, messages and ways wait for; `Conditions` says when it holds.
/// The first stands in for a word that nobody knows.</summary>
public enum Condition
{
    never, isMarried, isSingle, fast, fastIsOver, HotelGuests, BaskoroQuestArrested, BrandonArrested, TirovanNewLeader,
    news_leader, news_kidnapped, VillageHall, petshop, daycare, cardealer, kuntiSate, kuntiPaku, dukunAkik, dukunCincin,
    checkQuestGhostfish, nasiPakeMieToVoucherBelanja, pudingLeleTobenihPisang, guruPengganti, beforeNissa, susterPengganti, BaskoroQuest2,
    BaskoroQuest5, BaskoroQuest6, BaskoroQuest7, PakWiryo, IdulAdha2025AnakYatim, IdulAdha2025, IdulAdha2025PenjualKurban,
    hisDegree, newspaperWalks, newspaperWaits, treeRustles, evidence, herDegree, bloodhound, bothLetters,
    hasLetter, beforeSecondDate, notExpecting, wifeIsBack, wifeIsBackForDays,
    // What a wife can speak of for weeks
    expecting, smallChild, smallChildForDays, toddler, growingChild, schoolchild, isLeader,
    // On the day itself
    EidFitr, EidAdha, Christmas, LunarNewYear, IndependenceDay, Valentine,
}
