using System.Runtime.CompilerServices;
using ProbItem = CoreGame.Randomizer.ProbItem<int>;

namespace CoreGame;

/// The game's fixed tables. Here: what can be found, with weights that are also rarities (100 common, 1 very rare).
public static partial class itemData
{
    /// Scavenging, by area. The first serves every scene without a table of its own.
    public static readonly ProbItem[]
        itemProb = Finds(), itemProbArea01 = Finds(), itemProbArea02 = Finds(), itemProbArea03 = Finds(), itemProbArea04 = Finds(),
        itemProbArea05 = Finds(), itemProbArea06 = Finds(), itemProbKampungHalaman = Finds(), itemProbKampus = Finds(),
        itemProbDowntown = Finds();

    /// What quests ask for and pay with.
    public static readonly ProbItem[]
        itemQuestProb = Finds(), itemQuestRewardProb = Finds(), fishProbQuest = Finds(), fishProbQuestNoRare = Finds(),
        thingsOfBeginners = Finds(), fishOfBeginners = Finds(),
        vegetableProbNgidam = Finds(), craftedToy = Finds(), huntItemBaby = Finds(), huntItemChild = Finds();

    /// Fish by water, and the rubbish that bites everywhere.
    public static readonly ProbItem[]
        fishProbSampah = Finds(), fishProbSungai = Finds(), fishProbSelokan = Finds(), fishProbEmpang = Finds(),
        fishProbKolam = Finds(), fishProbDanau = Finds(), fishProbBojongLima = Finds();

    /// Treasures on the hook, by water.
    public static readonly ProbItem[]
        treasureProbSungai = Finds(), treasureProbSelokan = Finds(), treasureProbEmpang = Finds(), treasureProbKolam = Finds(),
        treasureProbDanau = Finds(), treasureBojongLima = Finds();

    /// What a pet digs up.
    public static readonly ProbItem[]
        itemProbPet = Finds(), itemProbPet_BojongLima = Finds(), itemProbPet_Kampus = Finds(), itemProbPet_downtown = Finds();

    /// What grows from mixed seeds, by size of the pot. These hold plants, not items.
    public static readonly ProbItem[]
        plantProbPotKecil = Finds(), plantProbPotBesar = Finds(), plantProbLandpatch = Finds();

    /// The prizes of the mini-games.
    public static readonly ProbItem[] allTirovanItemProbs = Finds();

    private static ProbItem[] Finds([CallerMemberName] string table = "") => ItemTables.Finds(table);
}
