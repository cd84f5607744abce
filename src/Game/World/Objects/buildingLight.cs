namespace CoreGame;

/// <summary>The windows of a building after dark. Most are dark from ten on; above a door they are lit while somebody is there.</summary>
public sealed class buildingLight : Component
{
    private interactiveObject? door;

    public override void Start()
    {
        door = Scene.Find("/objects/" + Entity.Name)?.Get<interactiveObject>();
        gameBase.instance?.onTimeChangeDelegate += checkLights;
        checkLights();
    }

    public void checkLights() => Entity.Get<Dressing>()!.LampsOn = door?.HasLight ?? DayLight.Part != dayPart.midnight;
}
