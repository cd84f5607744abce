/*
 * Carries the flow that the boutique and the wardrobe share. Start opens the menu, fills it with
 * the rows that the subclass supplies through Rows, and rolls it down; without a wife it shows a
 * notice instead. Dressing her refills the list, because a row settles its pose and buttons when
 * it is constructed.
 */
namespace CoreGame;

/// <summary>A list of the wife's clothes, to wear or to try on.</summary>
public abstract class WifeCostumeMenu(string titleKey) : BuyMenu(TextLibrary.showText(titleKey))
{
    /// <summary>The dress after these is made for Isma alone.</summary>
    private const int ForEverybody = 7;

    /// <summary>
    /// The filter runs anew at each enumeration, so it follows the current wife: indexes 0 to 6
    /// pass for everyone, 7 and above only for Isma.
    /// </summary>
    protected static IEnumerable<wifeCostume> Costumes => WifeCostumeLibrary.instance.ReferenceWifeCostumeList
        .Where(costume => costume.costumeIndex < ForEverybody || GameData.Wife == NPCAlias.Isma);

    protected abstract IEnumerable<buyWifeClothingButton> Rows(float width);

    public override void Start()
    {
        base.Start();
        if (!StoryFacts.HasWife)
        {
            noWifeNotification();
            return;
        }
        rearrangePanels();
        frame.RollDown();
    }

    public virtual void useCostume(wifeCostume costume)
    {
        MoveAndAnimateCharacter.DressWife(costume.costumeIndex);
        rearrangePanels();
    }

    public void tryCostume(int costumeNumber)
    {
        GameData.CURRENTWIVECOSTUME_TOTEST = costumeNumber;
        closeMenu();
        CutsceneManager.startWifeClothTryingScene();
    }

    private void rearrangePanels() => frame.Refill(() =>
    {
        foreach (var row in Rows(frame.Rows.RowWidth)) frame.Rows.Add(row);
    });

    private void noWifeNotification()
    {
        frame.Visible = false;
        var notice = Add(new ConfirmationPanel { Darkness = 0 });
        notice.Refuse(TextLibrary.showText("tX_noWifeNotif"));
        // The frame stays hidden, so declining the notice has to close the whole menu.
        notice.Declined += closeMenu;
    }
}
