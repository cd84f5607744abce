namespace CoreGame;

/// <summary>Skips the walks and pauses of a cutscene up to the next words. Escape presses the button too.</summary>
public sealed class SkipButton : PushButton
{
    private const float FadeSeconds = 1;

    public SkipButton(Action skip) : base("", skip, ButtonKind.Other)
    {
        (Name, Icon, Size, Position, Opacity) = ("skip", Icons.Get("skip"), new(110, 84), new(840, 470), 0);
        Add(new KeyCap("Esc") { Position = new(-58, -30) });
        App.Tweens.Run(this, 0, 1, FadeSeconds, share => Opacity = share, Ease.InQuad);
    }

    public static bool CanSkip(CutsceneItem step) => step.ItemFunction is CutsceneEnum.MoveCharacterAndWait or CutsceneEnum.MoveCharacter
        or CutsceneEnum.Wait or CutsceneEnum.changeCharacterFacing or CutsceneEnum.playCharacterAnimation;

    // The key that ended the last words must not skip what follows them
    protected override bool TakesFocus => false;

    protected override void Update()
    {
        base.Update();
        if (Visible && App.Input.Use(Tirovan.Engine.Key.Escape)) Press();
    }
}
