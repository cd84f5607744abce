/*
 * Offers to end the chase for coupons, by click or by the K key. Pressing it queues a question,
 * and only the confirmed answer takes the coupons and calls finishGame, which ends the chase as
 * won. Whether the button shows is settled once, in the constructor.
 */
namespace CoreGame;

/// <summary>A button that ends the chase for a few coupons. It is hidden when the player has too few.</summary>
public sealed class SkipKejarAnak : PushButton
{
    private const int kuponAmount = 5;
    private readonly kejarAnak_gameBase game;

    public SkipKejarAnak(kejarAnak_gameBase game) : base($"{kuponAmount}", null, ButtonKind.Other)
    {
        (this.game, Name, Icon, Size, Visible) = (game, "skip", Icons.Get("coupon"), new(220, 84), GameData.coupon >= kuponAmount);
        Add(new Image(Icons.Get("skip")) { Size = new(40), Position = new(76, 4) });
        Add(new KeyCap("K") { Position = new(-104, -30) });
        Clicked += SkipGame;
    }

    protected override bool TakesFocus => false;

    protected override void Update()
    {
        base.Update();
        Position = new(App.Screen.Visible.Right - 140, App.Screen.Visible.Bottom + 70);
        // The key is asked for last, so a hidden button or a paused game doesn't use it up.
        if (Visible && game.IsInPlay && App.Input.Use(Tirovan.Engine.Key.K)) Press();
    }

    private void SkipGame()
    {
        if (!game.IsInPlay) return;
        var question = new ModularConfirmPopup();
        game.Popups.queuePopup(question, new ModularConfirmPacket(TextLibrary.showText("tX_SkipKejarAnak", $"{kuponAmount}"), "", "",
            () => SkipConfirm(question), question.closeMenu));
    }

    private void SkipConfirm(menuBase question)
    {
        // Checked again because the coupons are taken at the answer, not at the question. An
        // answer from a closed question costs nothing.
        if (!question.IsAlive || GameData.coupon < kuponAmount) return;
        question.closeMenu();
        Price.Coupons(kuponAmount).Take(nameof(SkipKejarAnak));
        game.finishGame();
    }
}
