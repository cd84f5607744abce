namespace CoreGame;

/// A stall in the street with its own hours. Its sign hangs and its lamp burns while somebody sells there.
public sealed class outdoorStore(SceneThing thing) : PopupCaller(thing)
{
    public override string Caption => NameOf(Entity.Name);

    /// Of a stall, or of any other shop by its scene.
    public static string NameOf(string place) => place switch
    {
        "outdoorStorePakTatang" => TextDisplayHelper.DisplaySceneName("tokoPakTatang"),
        "outdoorStoreKakiLima" => TextLibrary.showText("tX_tokoBakso"),
        "outdoorStoreGerobakSate" => TextLibrary.showText("tX_tukangSate"),
        _ => TextDisplayHelper.DisplaySceneName(place),
    };

    public override void Start()
    {
        base.Start();
        AddArrow();
        _gamebase.onTimeChangeDelegate += checkShopIndicators;
    }

    public void checkShopIndicators() => arrowObject!.Enabled = !IsLocked && OpeningHours.IsOpen(Entity.Name);

    public override void SetActive(bool active)
    {
        base.SetActive(active);
        checkShopIndicators();
    }

    public override void interactWithBuilding()
    {
        if (OpeningHours.WhyClosed(Entity.Name) is { } reason) _gamebase.startConversation(reason);
        else base.interactWithBuilding();
    }
}
