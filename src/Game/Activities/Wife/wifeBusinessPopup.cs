/*
 * Shows the business that `WifeRoom.Built` reads from GameData, with its level and its income for
 * a day and a week. The two buttons lead to the same building popup, one to enlarge the room and
 * the other, after a confirmation, to replace it. What tells the two apart is
 * `GameData.WIFE_BUSINESS_ROOM_CHANGE`, which `changeBusinessCall` sets.
 */
namespace CoreGame;

/// <summary>The wife shows her business and what it earns. From here it is enlarged, or given up for another.</summary>
[Popup(popupName.wifeBusinessRoom, Caption = "tX_wifeBusiness_titleInfo", NeedsWife = true)]
public sealed class wifeBusinessPopup : menuBase
{
    /// <summary>
    /// A week counts five days here: an income of 200 a day is shown as 1000.
    /// </summary>
    private const int WorkingDays = 5;
    private readonly PanelFrame frame;

    public wifeBusinessPopup() =>
        frame = AddClosable(new PanelFrame(TextLibrary.showText("tX_wifeBusiness_titleInfo"), new(1060, 800)) { Position = new(275, -20) });

    public override void Start()
    {
        base.Start();
        // Before the first room is built there is nothing to show. As the buttons are added only
        // after this check, their handlers can count on a room.
        if (WifeRoom.Built is not { } room)
        {
            closeMenu();
            return;
        }
        var wife = NPCPortraitLibrary.LookOf(nameof(portraitOption.Wife));
        frame.Add(new KeeperPlace(new(-860, -134))).Add(new PortraitView(wife, expressionOption.Happy));
        frame.Add(new Image(room.Picture) { Size = new(760, 270), Position = new(0, 205) });
        Line($"{room.Name} · {TextLibrary.showText("tX_levelOf", $"{room.Level}", $"{GameData.WIFEROOM_LEVEL_MAX}")}", Style.Name, 24);
        Line(TextLibrary.showText("tX_wifeBusiness_descInfo", room.Name), Style.Text, -36);
        ShowIncome("tX_wifeBusiness_day", room.Income, -190);
        ShowIncome("tX_Week", room.Income * WorkingDays, 190);

        // At the highest level the button stays in its place but is disabled, and its text says
        // why.
        var canGrow = room.Level < GameData.WIFEROOM_LEVEL_MAX;
        frame.Add(new PushButton(TextLibrary.showText("tX_change_wifeBusiness"), AskForChange, ButtonKind.Other)
        {
            Name = "change", Size = new(340, 88), Position = new(-190, -300),
        });
        var upgrade = TextLibrary.showText(canGrow ? "tX_upgrade_wifeBusiness" : "tX_wifeBusiness_maxLevel");
        frame.Add(new PushButton(upgrade, upgradeBusinessCall)
        {
            Name = "upgrade", Size = new(340, 88), Position = new(190, -300), Enabled = canGrow,
        });
    }

    private void Line(string text, TextStyle style, float y) =>
        frame.Add(new Label(text, style.Centered) { Size = new(940, 56), Position = new(0, y) });

    /// <summary>
    /// The key serves twice: its text goes into the caption, and the key itself names the amount,
    /// which keeps the two amounts apart.
    /// </summary>
    private void ShowIncome(string periodKey, int income, float x)
    {
        var caption = TextLibrary.showText("tX_wifeBusiness_incomeCaption", TextLibrary.showText(periodKey));
        frame.Add(new Label(caption, Style.Note.Centered with { Size = 30 }) { Size = new(360, 44), Position = new(x, -128) });
        frame.Add(new Amount("coin", income) { Name = periodKey, Position = new(x, -184) });
    }

    private void AskForChange()
    {
        soundLibrary.playSound(soundEnum.click01);
        var question = Add(new ConfirmationPanel(TextLibrary.showText("tX_change_wifeBusiness_confirm"), changeBusinessCall));
        (question.frame.Picture, question.frame.PictureSize) = (WifeRoom.Built!.Picture, new(420, 210));
    }

    private void upgradeBusinessCall() => _popupmanager.InstantiatePopup(popupName.itemBuild, itemToBuild.wifeBusiness);

    private void changeBusinessCall()
    {
        // Must be set before the building popup opens. When the new room is finished, `WifeRoom`
        // reads it to discard the goods that the old business was working on.
        GameData.WIFE_BUSINESS_ROOM_CHANGE = true;
        upgradeBusinessCall();
    }
}
