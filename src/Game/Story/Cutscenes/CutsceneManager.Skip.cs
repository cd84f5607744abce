/*
 * Keeps a skip button in step with the cutscene: OfferSkip looks at a step, shows the button for
 * walks, turns, animations and pauses, and hides it once isSkipping is set by a press.
 */
namespace CoreGame;

/// The button that hurries over walks and pauses to the next words.
public sealed partial class CutsceneManager
{
    private PushButton? skipButton;
    private bool isSkipping;

    private void OfferSkip(CutsceneItem step)
    {
        var canSkip = step.ItemFunction is CutsceneEnum.MoveCharacterAndWait or CutsceneEnum.MoveCharacter or CutsceneEnum.Wait
            or CutsceneEnum.changeCharacterFacing or CutsceneEnum.playCharacterAnimation;
        // One press lasts over a whole run of such steps, say Wait, MoveCharacter, Wait. The next
        // step of another kind clears it.
        if (!canSkip) isSkipping = false;
        skipButton ??= AddSkipButton();
        skipButton.Visible = canSkip && !isSkipping;
    }

    private PushButton AddSkipButton()
    {
        var button = Scene.Interface.Notices.Add(new PushButton("", () => isSkipping = true, ButtonKind.Other)
        {
            Name = "skip", Icon = Icons.Get("skip"), Size = new(110, 84), Position = new(840, 470),
        });
        App.Tweens.Run(button, 0, 1, 1, share => button.Opacity = share, Ease.InQuad);
        return button;
    }

    private void RemoveSkipButton()
    {
        skipButton?.Remove();
        (skipButton, isSkipping) = (null, false);
    }
}
