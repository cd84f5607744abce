/*
 * Names the places with finds and reads their rubbish and mound tables by the name of their scene.
 * The hint lists turn a place into an entry with Entry, while ItemSources searches the same
 * tables.
 */
namespace CoreGame;

/// <summary>A part of the world with finds of its own. `Scene` is one of its scenes, by which the game picks the table.</summary>
public sealed record SearchGround(string NameKey, sceneName Scene, bool IsFar = false)
{
    /// <summary>
    /// Town shares area01 with the first street but has its own name, since it speaks for the whole
    /// town.
    /// </summary>
    public static readonly SearchGround
        Town = new("tX_tirovan", sceneName.area01),
        Village = new("DSN_kampungHalaman", sceneName.bojongLima_outdoorKiri, IsFar: true),
        Campus = new("DSN_outdoor_kampus", sceneName.outdoor_kampus, IsFar: true),
        Downtown = new("DSN_outdoor_downtown", sceneName.outdoor_downtown, IsFar: true);

    public static readonly SearchGround[] Streets =
    [
        .. new[] { sceneName.area01, sceneName.area02, sceneName.area03, sceneName.area04, sceneName.area05, sceneName.area06 }
            .Select(area => new SearchGround($"DSN_{area}", area)),
    ];

    public string Name => TextLibrary.showText(NameKey);
    public Randomizer.ProbItem<int>[] Rubbish => itemData.FindsIn($"{Scene}");
    public Randomizer.ProbItem<int>[] Mounds => itemData.MoundIn($"{Scene}");

    /// <summary>
    /// The caller picks the table, so one place can serve for rubbish and for mounds. The note
    /// about the car appears only for far places while the player has none.
    /// </summary>
    public HintEntry Entry(string topic, Picture picture, Randomizer.ProbItem<int>[] table) =>
        new(topic, $"{Scene}", Name, () => picture, page => page.Finds(table))
        {
            Note = IsFar && GameData.currentCarProfile == carProfileEnum.none ? TextLibrary.showText("tx_hintNeedCar") : "",
        };
}
