namespace CoreGame.Locations;

/// <summary>A quarter of the town. `checkArea` runs before anything else happens there, and again in every part of the day.</summary>
public abstract class TownArea : localScriptBase
{
    public override void Start() => _gamebase.onDaytimeChangeDelegate += () =>
    {
        foreach (var (group, shown) in LunarDecoration) Show(group, shown);
        checkArea();
    };

    protected abstract void checkArea();

    /// <summary>The decoration for the lunar new year, which grows step by step as the player helps with it.</summary>
    internal static (string Group, bool Shown)[] LunarDecoration =>
    [
        ("LunarDecoration._lanterns", timeTool.isLunarNewYear() && GameData.LUNAR_EVENT[LunarStep.Lanterns] > 0),
        ("LunarDecoration._tents", timeTool.isLunarNewYear() && GameData.LUNAR_EVENT[LunarStep.Tents] > 0),
        ("LunarDecoration._festivalDay", StoryFacts.IsFestivalNight),
    ];
}
