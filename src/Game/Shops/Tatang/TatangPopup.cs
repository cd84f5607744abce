namespace CoreGame;

/// <summary>The talk at Pak Tatang's stall, which leads to his three menus: buying, selling and a bigger bag.</summary>
[Popup(popupName.TatangPopup)]
public sealed class TatangPopup : ChoiceTalk
{
    public const string Stall = "outdoorStorePakTatang";
    private const int AtTheStall = 2;

    private static Dialogue Cry => Dialogue.Of(portraitOption.PakTatang, TextLibrary.showText("tX_tatangNormal"), expressionOption.Happy);
    private static bool IsLesson => ShopLessons.IsAboutSelling;

    /// <summary>Adds a tab for each of the three menus. In the lesson about selling, the other two are disabled.</summary>
    public static void AddTabs(ShopFrame frame, popupName open)
    {
        foreach (var (popup, text) in Counters)
        {
            var tab = frame.Tab(text, () => gameBase.instance!.InstantiatePopup(popup));
            tab.Enabled = popup != open && (!IsLesson || popup == popupName.sell);
            if (popup == open) frame.Open(tab);
        }
    }

    public override void Start()
    {
        base.Start();
        // In a lesson, the player cannot close the talk without a choice
        closeButton!.Visible = !_gamebase.tutorialIsRunning;
        answers.Show(Counters.Select(counter => new AnswerButton(counter.Text, () => _gamebase.InstantiatePopup(counter.Popup))
        {
            Name = $"{counter.Popup}",
            Enabled = !IsLesson || counter.Popup == popupName.sell, HasNews = IsLesson && counter.Popup == popupName.sell,
        }).Concat(Furniture()));
        if (!IsLesson) Greet(Turns.Next(Cry, NPCDataLibrary.getCharacter(NPCAlias.PakTatang)!.greetings.counter), nameof(NPCAlias.PakTatang));
        else
        {
            Greet("tX_tatangTutorial", nameof(NPCAlias.PakTatang));
            tutorialManager.startTutorial(tutorialEnum.sellingItem, AtTheStall);
        }
    }

    private static (popupName Popup, string Text)[] Counters =>
    [
        (popupName.buyTatang, TextDisplayHelper.DisplayUIText(UITextDisplay.BUY)),
        (popupName.sell, TextDisplayHelper.DisplayUIText(UITextDisplay.SELL)),
        (popupName.UpgradeBagPopup, TextDisplayHelper.DisplayUIText(UITextDisplay.UPGRADEBAG)),
    ];

    /// <summary>The answer that leads to the sale of furniture, which only owners of an apartment have.</summary>
    private IEnumerable<AnswerButton> Furniture()
    {
        if (GameData.localApartments.Count == 0 || IsLesson) yield break;
        yield return new($"{TextDisplayHelper.DisplayUIText(UITextDisplay.SELL)} {TextLibrary.showText("tX_apartmenteditor_furniture")}",
            () => _gamebase.InstantiatePopup(popupName.sell, apartmentItemType.Furniture));
    }
}
