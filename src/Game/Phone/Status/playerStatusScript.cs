/*
 * Fills the status page when it starts: the player's figure at the left, tabs with skill cards at
 * the right, and a row of belongings below them. The tabs are given functions, so their cards are
 * made when a tab is opened. A pressed belonging leads to a popup for choosing, or to a notice if
 * there is nothing to choose.
 */
namespace CoreGame;

/// <summary>The player himself: how he looks, what he can do and what he owns.</summary>
[Popup(popupName.hapePlayerStatus)]
public sealed class playerStatusScript() : hapeMenuBase(new(TextDisplayHelper.DisplayUIText(UITextDisplay.STATUS)))
{
    /// <summary>
    /// The right column reaches from -198 to 590. The player's card ends at -222, which leaves 24
    /// between them.
    /// </summary>
    private const float Right = 196, RightWidth = 788;
    private static readonly skillType[] stats = [skillType.communication, skillType.intelligence, skillType.strength, skillType.luck];

    public override void Start()
    {
        base.Start();
        // Comes before the tabs, because PhoneTabs builds its first page in its constructor and
        // the cards read level and experience then.
        DataLoader.ReviewExperience();
        AddPlayer();
        frame.Page.Add(new PhoneTabs(new(RightWidth, 572),
            ("player-id", "UIX_STATUS", size => Cards(stats.Select(Skill.Of).OfType<Skill>(), size)),
            ("star", "UIX_ABILITIES", size => Cards(Skill.Courses, size))) { Position = new(Right, 90) });
        AddBelongings();
        addBreakMarker();
    }

    /// <summary>
    /// The tabs are 572 high and keep 96 for themselves, leaving 476. The four stats need 4 * 112 +
    /// 3 * 8 = 472, so they just fit.
    /// </summary>
    private static Column Cards(IEnumerable<Skill> skills, Vector2 size)
    {
        var cards = new Column(8);
        foreach (var skill in skills) cards.Add(new SkillCard(skill, new(size.X, 112)));
        return cards;
    }

    private void AddPlayer()
    {
        var card = frame.Page.Add(new Sheet { Size = new(368, 752), Position = new(-406, 0) });
        card.Add(new Label(TextDisplayHelper.DisplayUIText(UITextDisplay.NAME), Style.Note.Centered) { Position = new(0, 336) });
        card.Add(new Label(GameData.playerName, Style.Name.Centered with { Size = 44, MaxLines = 1 })
        {
            Size = new(336, 60), Position = new(0, 286),
        });
        var clothes = CostumeLibrary.instance.ReferenceCostumeList[GameData.CURRENT_COSTUME];
        // Added before the figure so that it lies behind it.
        card.Add(new Image(Shapes.Disc(330)) { Size = new(378), Position = new(0, 50) });
        card.Add(new FigureView(clothes.costumeIcon, 2, "wave") { Size = new(300, 380), Position = new(0, 50) });
        card.Add(new Label(TextLibrary.showText(clothes.CostumeName), Style.Text.Centered with { Size = 30, LineHeight = 1.05f })
        {
            Size = new(336, 72), Position = new(0, -204),
        });
        card.Add(new PushButton(TextDisplayHelper.DisplayUIText(UITextDisplay.CHANGECLOTHING),
            () => _popupmanager.InstantiatePopup(popupName.hapeCostume))
        {
            Name = "change", Size = new(328, 96), Position = new(0, -302),
        });
    }

    private void AddBelongings()
    {
        frame.Page.Add(new Label(TextLibrary.showText("tX_myTools"), Style.Note)
        {
            Size = new(RightWidth, 40), Position = new(Right, -230),
        });
        var row = frame.Page.Add(new Row(16) { Position = new(Right, -314) });
        foreach (var kind in ToolKind.All) AddSlot($"{(AbilityId)kind.Index}", _ => Choose(kind)).ShowTool(kind);
        AddSlot("vehicle", _ => showVehicleInfo()).ShowVehicle();
        // The action gets the slot itself, so the text is read at the time of the tap, after
        // ShowKey has filled the slot.
        AddSlot("key", key => Tell(key.Text)).ShowKey();

        // Gives the slots a shared click sound and returns the slot, so that the caller can choose
        // what it shows.
        ToolSlot AddSlot(string name, Action<ToolSlot> pressed)
        {
            var slot = row.Add(new ToolSlot(name, 118));
            slot.Clicked += () =>
            {
                soundLibrary.playSound(soundEnum.electronicClick);
                pressed(slot);
            };
            return slot;
        }
    }

    /// <summary>
    /// A tool not yet owned only gives its hint. For an owned one the popup learns which tool is
    /// meant and that it was opened from here.
    /// </summary>
    private void Choose(ToolKind kind)
    {
        if (!kind.IsOwned) Tell(kind.Hint);
        else _popupmanager.InstantiatePopup(popupName.abilitySelection, new popupOriginPacket(popupName.hapePlayerStatus, kind.Index));
    }

    /// <summary>
    /// Owning a vehicle is checked before the place, so a player without one is told how to get it
    /// and not where to ride.
    /// </summary>
    private void showVehicleInfo()
    {
        if (!vehicleUIScript.gotVehicle()) Tell(TextLibrary.showText("tX_getVehicle"));
        else if (!vehicleUIScript.CanRideIn(_gamebase)) Tell(TextLibrary.showText("tX_rideOnlyOutside"));
        else _popupmanager.InstantiatePopup(popupName.vehicleSelection, new vehicleSelectionPacket(vehicleSelectionOrigin.playerStatus));
    }

    private void Tell(string text) => _gamebase._noticeManager.instantiateNotice("selfnotice", text);
}
