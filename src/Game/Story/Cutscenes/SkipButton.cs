namespace CoreGame;

/// <summary>Hurries over the walks and pauses of a cutscene to the next words, and over words to the next answer or the end.
/// Escape presses it while nobody speaks.</summary>
public sealed class SkipButton : PushButton
{
    private const float FadeSeconds = 1;
    private readonly KeyCap key;

    public SkipButton(Action skip) : base("", skip, ButtonKind.Other)
    {
        (Name, Icon, Size, Position, Opacity) = ("skip", Icons.Get("skip"), new(110, 84), new(840, 470), 0);
        key = Add(new KeyCap("Esc") { Position = new(-58, -30) });
        App.Tweens.Run(this, 0, 1, FadeSeconds, share => Opacity = share, Ease.InQuad);
    }

    public static bool IsTalk(CutsceneItem step) => step.ItemFunction == CutsceneEnum.StartAConversation;

    /// <summary>The player has something to choose, to look at or to receive.</summary>
    public static bool IsForPlayer(CutsceneItem step) => step.ItemFunction is CutsceneEnum.giveAChoice or CutsceneEnum.specialConditionChecker
        or CutsceneEnum.playCGScene or CutsceneEnum.addBlackscreen or CutsceneEnum.giveItem or CutsceneEnum.addAbility
        or CutsceneEnum.giveCostume;

    public static bool CanSkip(CutsceneItem step) => step.ItemFunction is CutsceneEnum.MoveCharacterAndWait or CutsceneEnum.MoveCharacter
        or CutsceneEnum.Wait or CutsceneEnum.changeCharacterFacing or CutsceneEnum.playCharacterAnimation;

    // The key that ended the last words must not skip what follows them
    protected override bool TakesFocus => false;

    protected override void Update()
    {
        base.Update();
        key.Visible = gameBase.instance?.PopUpObject is null or { IsQuickBelt: true };
        if (Visible && key.Visible && App.Input.Use(Tirovan.Engine.Key.Escape)) Press();
    }
}
