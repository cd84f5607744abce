namespace CoreGame;

/// <summary>Haji Mamat sells a goat that the player can keep as a pet. It comes with a tag, for its name.</summary>
[Popup(popupName.buyKurbanKambing)]
public sealed class buyMenuIdulAdhaTernak() : UpgradeShop(TextLibrary.showText("tX_panitiaIdulAdha"), sceneName.IdulAdhaScene)
{
    private const int Goat = 2;

    protected override string Keeper => "penjualKurban";

    protected override IEnumerable<Upgrade> Goods =>
    [
        new(TextLibrary.showText("tX_Kambing"), TextLibrary.showText("tX_goatAbilities"),
            FigureArt.Clip("kambing01", "stand", Direction.left)[0],
            new(CurrencyType.Ticket, GameData.FARM_PRICE[Goat]), BringHome)
        {
            Hindrance = GameData.GOAT_IDUL_ADHA ? TextLibrary.showText("tX_goatLimit") : null,
        },
    ];

    public override void Start()
    {
        frame.ShowTickets();
        base.Start();
    }

    /// <summary>Gives the goat to the player before he is asked for its name, so that he keeps it when he enters none.</summary>
    private void BringHome()
    {
        GameData.GOAT_IDUL_ADHA = true;
        NPCDataLibrary.ConformPetDataToMaxByType(petAlias.kambing01);
        StoryThings.Give(ItemEnum.petNametag);
        closeMenu();
        _popupmanager.InstantiatePopup(popupName.petName, NPCDataLibrary.getPet(nameof(petAlias.kambing01)));
    }
}
