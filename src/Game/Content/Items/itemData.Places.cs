using ProbItem = CoreGame.Randomizer.ProbItem<int>;

namespace CoreGame;

/// <summary>Which table belongs to a place.</summary>
public static partial class itemData
{
    /// <summary>What the rubbish of a scene hides.</summary>
    public static ProbItem[] FindsIn(string scene) => scene switch
    {
        "area01" => itemProbArea01,
        "area02" => itemProbArea02,
        "area03" => itemProbArea03,
        "area04" => itemProbArea04,
        "area05" => itemProbArea05,
        "area06" => itemProbArea06,
        "bojongLima_outdoorKanan" or "bojongLima_outdoorAtas" or "bojongLima_outdoorKiri" or "bojongLima_rumahOrangtua"
            => itemProbKampungHalaman,
        "inside_kampus" or "outdoor_kampus" => itemProbKampus,
        "outdoor_downtown" or "inside_bank" or "inside_lobby" => itemProbDowntown,
        _ => itemProb,
    };

    public static ProbItem[][] RubbishInTown =>
        [itemProbArea01, itemProbArea02, itemProbArea03, itemProbArea04, itemProbArea05, itemProbArea06];
    public static ProbItem[][] FishInTown => [fishProbSungai, fishProbSelokan, fishProbEmpang, fishProbKolam, fishProbDanau];

    /// <summary>What a pet digs out of a mound in this scene. Scenes with the same rubbish have the same table.</summary>
    public static ProbItem[] MoundIn(string scene) => FindsIn(scene) switch
    {
        var rubbish when rubbish == itemProbKampungHalaman => itemProbPet_BojongLima,
        var rubbish when rubbish == itemProbKampus => itemProbPet_Kampus,
        var rubbish when rubbish == itemProbDowntown => itemProbPet_downtown,
        _ => itemProbPet,
    };

    /// <summary>The fish of a water. The fish farm has its own, which the player puts there.</summary>
    public static ProbItem[] FishIn(fishingLocation water) => water switch
    {
        fishingLocation.river => fishProbSungai,
        fishingLocation.sewer => fishProbSelokan,
        fishingLocation.hole => fishProbEmpang,
        fishingLocation.pond => fishProbKolam,
        fishingLocation.lake => fishProbDanau,
        fishingLocation.bojonglima => fishProbBojongLima,
        _ => [],
    };

    public static ProbItem[] TreasureIn(fishingLocation water) => water switch
    {
        fishingLocation.river => treasureProbSungai,
        fishingLocation.sewer => treasureProbSelokan,
        fishingLocation.hole => treasureProbEmpang,
        fishingLocation.pond => treasureProbKolam,
        fishingLocation.lake => treasureProbDanau,
        fishingLocation.bojonglima => treasureBojongLima,
        _ => itemProb,
    };
}
