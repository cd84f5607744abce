namespace CoreGame;

/// <summary>A stall in the street with its own hours. Its arrow shows and its lamp burns while it is open.</summary>
public sealed class outdoorStore(SceneThing thing) : PopupCaller(thing)
{
    private Dressing[] drawings = [];

    public override string Caption => NameOf(Entity.Name);
    public override string LeadsTo => "";
    protected override string NotYet => "tX_notYet_stall";

    /// <summary>The name of a stall, or of any other shop by its scene.</summary>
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
        drawings = [.. Scene.All<Dressing>().Where(part => part.Entity.Name == Entity.Name)];
        _gamebase.onTimeChangeDelegate += checkShopIndicators;
        checkShopIndicators();
    }

    public void checkShopIndicators()
    {
        var isOpen = OpeningHours.IsOpen(Entity.Name);
        arrowObject?.Enabled = isOpen && !IsLocked;
        foreach (var drawing in drawings) drawing.LampsOn = isOpen;
    }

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
