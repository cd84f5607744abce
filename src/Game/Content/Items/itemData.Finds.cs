using System.Runtime.CompilerServices;
using ProbItem = CoreGame.Randomizer.ProbItem<int>;

namespace CoreGame;

/// <summary>The game's fixed tables. Here: what can be found, with weights that are also rarities (100 common, 1 very rare).</summary>
public static partial class itemData
{
    /// <summary>What is found in rubbish, by area. The first table is for every scene that has none of its own.</summary>
    public static readonly ProbItem[]
        itemProb = Finds(), itemProbArea01 = Finds(), itemProbArea02 = Finds(), itemProbArea03 = Finds(), itemProbArea04 = Finds(),
        itemProbArea05 = Finds(), itemProbArea06 = Finds(), itemProbKampungHalaman = Finds(), itemProbKampus = Finds(),
        itemProbDowntown = Finds();

    /// <summary>What quests ask for and pay with.</summary>
    public static readonly ProbItem[]
        itemQuestProb = Finds(), itemQuestRewardProb = Finds(), fishProbQuest = Finds(), fishProbQuestNoRare = Finds(),
        thingsOfBeginners = Finds(), fishOfBeginners = Finds(),
        vegetableProbNgidam = Finds(), craftedToy = Finds(), huntItemBaby = Finds(), huntItemChild = Finds();

    /// <summary>Fish by water, and the rubbish that bites everywhere.</summary>
    public static readonly ProbItem[]
        fishProbSampah = Finds(), fishProbSungai = Finds(), fishProbSelokan = Finds(), fishProbEmpang = Finds(),
        fishProbKolam = Finds(), fishProbDanau = Finds(), fishProbBojongLima = Finds();

    /// <summary>Treasures on the hook, by water.</summary>
    public static readonly ProbItem[]
        treasureProbSungai = Finds(), treasureProbSelokan = Finds(), treasureProbEmpang = Finds(), treasureProbKolam = Finds(),
        treasureProbDanau = Finds(), treasureBojongLima = Finds();

    /// <summary>What a pet digs up.</summary>
    public static readonly ProbItem[]
        itemProbPet = Finds(), itemProbPet_BojongLima = Finds(), itemProbPet_Kampus = Finds(), itemProbPet_downtown = Finds();

    /// <summary>What grows from mixed seeds, by size of the pot. These hold plants, not items.</summary>
    public static readonly ProbItem[]
        plantProbPotKecil = Finds(), plantProbPotBesar = Finds(), plantProbLandpatch = Finds();

    /// <summary>The prizes of the mini-games.</summary>
    public static readonly ProbItem[] allTirovanItemProbs = Finds();

    private static ProbItem[] Finds([CallerMemberName] string table = "") => ItemTables.Finds(table);
}
