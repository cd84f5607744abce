using CoreGame;

namespace Mainmenu;

/// <summary>The town passes by behind the menu, in the light that is outside now.</summary>
public sealed class sceneAnimator(SceneFile file) : Component
{
    private const int StepsBetweenLooks = 3600;
    private readonly Sky sky = new(static () => App.Clock.Now.TimeOfDay.TotalHours);
    private int minuteCount;

    // The nearer a strip is, the faster it passes
    public PassingScenery farBuildings { get; private set; } = null!;
    public PassingScenery backBuildings { get; private set; } = null!;
    public PassingScenery frontBuildings { get; private set; } = null!;

    /// <summary>The day part that is shown; none before the first look at the clock.</summary>
    public dayPart currentDayColor { get; private set; } = dayPart.none;

    public override void Created()
    {
        MenuArt.Read();
        Entity.Add(sky);
        farBuildings = Lay(Scene, file, "far", 300);
        backBuildings = Lay(Scene, file, "back", 200);
        frontBuildings = Lay(Scene, file, "front", 100);
        Strollers.Fill(Scene, frontBuildings);
        ShowDayPart();
    }

    protected override void Ended() => MenuArt.Release();

    public override void FixedStep()
    {
        frontBuildings.Pass(0.03f);
        backBuildings.Pass(0.015f);
        farBuildings.Pass(0.006f);
        if (++minuteCount < StepsBetweenLooks) return;
        minuteCount = 0;
        ShowDayPart();
    }

    /// <summary>The menu's evening ends an hour before that of the game.</summary>
    public static dayPart DayPartAt(DateTime time) => time.Hour switch
    {
        < 6 => dayPart.midnight,
        < 11 => dayPart.morning,
        < 15 => dayPart.day,
        < 18 => dayPart.afternoon,
        < 21 => dayPart.night,
        _ => dayPart.midnight,
    };

    /// <summary>A strip of the scene file as scenery that passes by; what is farther away is drawn first.</summary>
    internal static PassingScenery Lay(Scene scene, SceneFile file, string name, float distance)
    {
        var strip = file.Strips[name];
        var (layout, dressing) = (new Layout(file), new Dressing());
        foreach (var line in SceneLine.All(strip.Put)) layout.Put(line, dressing);
        var passing = scene.Add(name).Add(new PassingScenery(strip.Length) { Lift = -distance });
        foreach (var still in dressing.Stills) passing.Add(still);
        return passing;
    }

    private void ShowDayPart()
    {
        var part = DayPartAt(App.Clock.Now);
        if (part == currentDayColor) return;
        currentDayColor = part;
        sky.Show(part);
        foreach (var strip in (PassingScenery[])[farBuildings, backBuildings, frontBuildings]) strip.Scenery.Shine(LightOf(part));
        // People stand near the lamps, so they are brighter than the buildings
        Scene.View.Scenery.Shine(new(LightOf(part).Sky.Mix(Color.White, part is dayPart.night or dayPart.midnight ? 0.6f : 0.3f)));
    }

    public static SceneLight LightOf(dayPart part) => part switch
    {
        dayPart.morning => new(Color.Hex("#FFEEDC")),
        dayPart.afternoon => new(Color.Hex("#FFD9A8")),
        dayPart.night => new(Color.Hex("#6A74C8")) { LampsOn = true },
        dayPart.midnight => new(Color.Hex("#3C469E")) { LampsOn = true },
        _ => new(Color.White),
    };
}
