/*
 * Draws the belt, the hint button and the coupons, and carries the messages of the investigation.
 * Text keys pass through `Say` to `ShowConversation`, whose closing action starts the next step,
 * as when `ShowReward` queues its popup after the lines. The hint button leads through
 * `ConfirmHint` to a question and, once agreed, to `BuyHint`. `Update` hides the panels while
 * another popup is open.
 */
namespace CoreGame;

/// <summary>What an investigation shows: the belt and the hint button, or in their place a line, a find or a question.</summary>
public sealed class HO_Popup : Widget
{
    /// <summary>
    /// The number of wordings for a refusal; the text keys need endings from 1 to this number.
    /// </summary>
    private const int Refusals = 3;
    private readonly HO_Manager game;
    private readonly Widget panels;
    private readonly PushButton hintBtn;
    private readonly Sparkles hintEffect;
    private readonly TutorialArrow hintTapPointer;
    private readonly Purse coupons;
    private int refused;

    public HO_Popup(HO_Manager game)
    {
        this.game = game;
        panels = Add(new Widget());
        Belt = panels.Add(new HO_BeltItem(game));
        hintBtn = panels.Add(new PushButton(TextLibrary.showText("tX_hintTitleHiddenObject"), ConfirmHint)
        {
            Name = "hint", Icon = Icons.Get("question"),
        });
        hintBtn.Add(new KeyCap("H") { Position = new(-116, -34) });
        (hintEffect, hintTapPointer) = (hintBtn.Add(new Sparkles()), hintBtn.Add(new TutorialArrow()));
        // A tutorial's hints are free, so its purse is not shown.
        coupons = panels.Add(new Purse("coupon") { Visible = !game.IsTutorial });
    }

    public HO_BeltItem Belt { get; }

    public void Say(string[] textKeys, Action? onClose = null) =>
        ShowConversation(Array.ConvertAll(textKeys, TextLibrary.showText), onClose);

    /// <summary>Shows the lines, then calls `onClose`. Without lines it calls `onClose` at once.</summary>
    public void ShowConversation(string[] lines, Action? onClose = null)
    {
        if (lines is []) onClose?.Invoke();
        else game.Popups.startConversation(lines, null, null, nameof(portraitOption.Anonim), onClose);
    }

    /// <summary>
    /// The clues reach the belt only when the reward popup is created, which is after the lines
    /// have closed. With no closing action given, a hint is offered.
    /// </summary>
    public void ShowReward(HO_ItemID[] items, string[] textKeys, Action? onClose) =>
        Say(textKeys, () => game.Popups.queuePopup(new HO_RewardPopup(game, items, onClose ?? game.Hint.Offer)));

    /// <summary>Answers a try that leads nowhere, on a thing or on another clue. The next try is answered in other words.</summary>
    public void Refuse(HO_ItemID item, HO_ItemID other = HO_ItemID.None)
    {
        // The count goes round: `refused` at 0, 1, 2, 3 gives turns 1, 2, 3, 1. Things and clue
        // pairs share the one counter.
        var (turn, name) = (refused++ % Refusals + 1, HO_Library.GetItemData(item).Name);
        soundLibrary.playSound(soundEnum.zonk);
        ShowConversation([other == HO_ItemID.None ? TextLibrary.showText($"tX_searchWrongUse{turn}", name)
            : TextLibrary.showText($"tX_searchWrongPair{turn}", name, HO_Library.GetItemData(other).Name)]);
    }

    public void ExitClicked()
    {
        if (!game.IsInPlay) return;
        // Without a story search the note about the way back stays empty.
        var back = StorySearch.Of(game.Packet.investigationName) == null ? ""
            : TextLibrary.showText("tX_searchWayBack", TextDisplayHelper.DisplaySceneName(game.Packet.backToScene));
        game.Popups.queuePopup(new HO_Question(TextLibrary.showText("tX_exitHiddenObject"), game.ExitMinigame, back));
    }

    private void ConfirmHint()
    {
        if (!game.IsInPlay) return;
        soundLibrary.playSound(soundEnum.click01);
        game.Hint.StopHintEffect();
        var price = game.IsTutorial ? 0 : GameData.PriceHint_HiddenObject;
        var question = TextLibrary.showText("tX_buyHintConfirm",
            game.IsTutorial ? TextLibrary.showText("tX_free") : TextLibrary.showText("tX_priceInCoupons", $"{price}"));
        // The order matters to the player's coupons. A running hint is repeated without payment,
        // and having nothing left to hint at is told before the price comes up. Only then are the
        // coupons compared with the price, and a tutorial's question cannot be declined.
        if (game.Hint.HintIsRunning) game.Hint.Repeat();
        else if (!game.Hint.HasMore) Say(["tX_nothingInteractHiddenObject"]);
        else if (GameData.coupon < price)
            game.Popups.queuePopup(new HO_Question(TextLibrary.showText("tX_Nocoupon"), null, TextLibrary.showText("tX_hintPrice", $"{price}")));
        else game.Popups.queuePopup(new HO_Question(question, () => BuyHint(price), canDecline: !game.IsTutorial));
    }

    private void BuyHint(int price)
    {
        // Coupons are taken only here, after the player has agreed, at the price he was shown.
        Price.Coupons(price).Take($"{game.Packet.investigationName}");
        game.Hint.FindHint();
    }

    protected override bool Key(Key key)
    {
        if (!game.IsInPlay) return false;
        // H works at any time in play, Enter only while the player has to press the hint button. E
        // counts as handled only if `Follow` returns true.
        if (key != Tirovan.Engine.Key.H && !(game.WaitsForHint && key == Tirovan.Engine.Key.Enter))
            return key == Tirovan.Engine.Key.E && game.Hint.Follow();
        hintBtn.Press();
        return true;
    }

    protected override void Update()
    {
        var screen = App.Screen.Visible;
        // `Update` sets places again from the visible screen, so the panels keep to its edges when
        // its size changes.
        panels.Visible = game.Stage.PopUpObject == null;
        Belt.Position = new(0, screen.Bottom + 92);
        hintBtn.Position = new(screen.Right - 160, screen.Bottom + 84);
        (coupons.Value, coupons.Position) = (GameData.coupon, new(screen.Right - 140 - coupons.Size.X / 2, screen.Top - 68));
        (hintEffect.Visible, hintTapPointer.Visible) = (game.WaitsForHint || game.Hint.Glows, game.WaitsForHint);
    }
}
