/*
 * Shows the week's ladder beside the player's tickets and leads into a round. The button goes to
 * GoToShootingMiniGame, which holds the player back while a prize waits or no ticket is left, and
 * asks first when he has all prizes. Play then closes the popup and passes the packet with the way
 * back to the shooting scene through GameData. The ticket itself is taken there, when the round
 * starts.
 */
namespace CoreGame;

/// <summary>At the shooting gallery: the week's prizes, and a round for a ticket.</summary>
[Popup(popupName.shootingGameTrigger, Caption = "tX_shootingTitle")]
public sealed class startShootingGamePopup : LadderPopup
{
    private const int Ticket = (int)ItemEnum.tiketTembakan;
    private shootingPacket packet = new();

    public startShootingGamePopup() : base(TextLibrary.showText("tX_shootingTitle"))
    {
        // Counted once for the labels and the button; GoToShootingMiniGame counts again before a
        // round.
        var tickets = itemLibrary.getTotalItemCount(Ticket);
        frame.Add(new Label(TextLibrary.showText("tX_ShootingMiniGameTutorialPopup"), Style.Text.Centered)
        {
            Size = new(1240, 100), Position = new(0, 268),
        });
        frame.Add(new Image(Icons.Item(itemLibrary.instance.ReferenceItemList[Ticket])) { Size = new(96), Position = new(-590, -258) });
        frame.Add(new Label(TextLibrary.showText("tX_ticketShootingAvaliable", $"{tickets}"), Style.Name)
        {
            Size = new(300, 60), Position = new(-374, -258),
        });
        if (tickets == 0)
            frame.Add(new Label(TextLibrary.showText("tX_shootingNoTicket"), Style.Note) { Size = new(500, 80), Position = new(40, -258) });
        frame.Add(new PushButton(Written.Call(TextDisplayHelper.DisplayUIText(UITextDisplay.TRY)), GoToShootingMiniGame)
        {
            Name = "start", Size = new(320, 108), Position = new(500, -258), Enabled = tickets > 0,
        });
    }

    protected override int Points => GameData.MINIGAME_SHOOTER_POINT;

    public override void processStoredData(object? storedData)
    {
        base.processStoredData(storedData);
        // Data of another kind, or none, leaves the present packet in place, so it is never null.
        packet = storedData as shootingPacket ?? packet;
    }

    /// <summary>
    /// Reaching the mark is enough here: 50 points win a prize at 50.
    /// </summary>
    protected override bool IsScoreEnough(int maxScore) => Points >= maxScore;

    /// <summary>Starts a round. If a prize waits, the player must take it first, so that he does not forget it.</summary>
    public void GoToShootingMiniGame()
    {
        if (!IsAlive) return;
        // This is -1 when no prize waits and also while the prizes are still loading, so a round
        // can start before the ladder is shown.
        if (loader.FirstClaimable >= 0)
        {
            Add(new ConfirmationPanel()).Refuse(TextLibrary.showText("tX_shooterRewardClaimAlert"));
            return;
        }
        if (itemLibrary.getTotalItemCount(Ticket) == 0) return;
        if (loader.HasAll) Add(new ConfirmationPanel(TextLibrary.showText("tX_shootingAllPrizes"), Play)).NoFirst();
        else Play();
    }

    private void Play()
    {
        // The call may come later from the confirmation panel, when this popup could already be
        // closed.
        if (!IsAlive) return;
        closeMenu();
        // The player's scene and place must be noted before the scene changes, as the round uses
        // them to bring him back.
        packet.activateShooting(_gamebase.GetSceneName(), _gamebase.PlayerPlace, Direction.front);
        GameData.minigameData = packet;
        _gamebase.GoToScene(nameof(sceneName.minigame_Shooting));
    }
}
