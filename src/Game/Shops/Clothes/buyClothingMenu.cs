namespace CoreGame;

/// <summary>Clothes can be tried on before they are bought. What is bought is worn at once.</summary>
[Popup(popupName.costume)]
public sealed class buyClothingMenu() : BuyMenu(TextDisplayHelper.DisplayUIText(UITextDisplay.CLOTHING))
{
    /// <summary>Clothes that the player can only get as presents or uniforms.</summary>
    private static readonly costume[] notForSale = [costume.normal, costume.KokoUngu, costume.BajuLunar, costume.BajuPink, costume.Yomart];
    private bool startTutorial;

    protected override string Keeper => Shopkeepers.LookOf(nameof(sceneName.inside_distro));

    public override void Start()
    {
        base.Start();
        GameData.CURRENT_COSTUME_ONTRY = -1;
        rearrangePanels();
        frame.RollDown();
    }

    /// <summary>Puts the clothes on and closes the menu, so that the player can walk around in them.</summary>
    public void tryingCloth(int index)
    {
        GameData.CURRENT_COSTUME_ONTRY = index;
        closeMenu();
    }

    public void usingOwnedCloth(int index)
    {
        (GameData.CURRENT_COSTUME_ONTRY, GameData.CURRENT_COSTUME) = (-1, index);
        closeMenu();
    }

    public void costumeSelected(costumeBase item, int index)
    {
        soundLibrary.playSound(soundEnum.click01);
        Ask(TextLibrary.showText(item.CostumeName), "", FigureArt.Clip(item.costumeIcon, "stand", Direction.front)[0],
            Price.Money(item.price), () =>
            {
                (GameData.CURRENT_COSTUME, GameData.OWNED_COSTUME[index]) = (index, 1);
                startTutorial = GameData.TUTORIAL_COMPLETED[ClothesLesson.Mark] < 1;
                rearrangePanels();
            }, "tX_noMoneyItem");
    }

    /// <summary>Shows the player in the clothes that he has chosen.</summary>
    public override void closeMenu()
    {
        if (!IsAlive) return;
        _gamebase.playerObject?.Get<MoveAndAnimateCharacter>()?.ChangeCostume();
        base.closeMenu();
        if (startTutorial) tutorialManager.startTutorial(tutorialEnum.clothingTutorial, 0);
    }

    private void rearrangePanels() => frame.Refill(() =>
    {
        foreach (var (index, item) in CostumeLibrary.instance.ReferenceCostumeList.Index())
            if (!notForSale.Contains((costume)index)) frame.Rows.Add(new costumeVendorButton(frame.Rows.RowWidth, item, this, index));
    });
}
