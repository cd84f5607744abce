/*
 * Adds up the time spent at one position and starts a single spin with a sound after five seconds.
 * Any move resets the count and allows another spin.
 */
namespace CoreGame;

/// <summary>Makes the cat with the rubber duck spin once in every rest.</summary>
public sealed class SpinDrusel(PetFigure figure) : Component
{
    private const float idleThreshold = 5;
    private Vector2 lastPosition;
    private float idleTime;
    private bool hasPlayedSpin;

    public override void Frame()
    {
        // While this returns early, idleTime keeps its value and later counts on from there.
        if (!GameData.DRUSEL_INDICATOR || gameBase.instance?.PopUpObject is not { IsQuickBelt: true }) return;
        if (Position != lastPosition) (lastPosition, idleTime, hasPlayedSpin) = (Position, 0, false);
        else if ((idleTime += App.Time.Delta) >= idleThreshold && !hasPlayedSpin)
        {
            hasPlayedSpin = true;
            soundLibrary.playSound(soundEnum.suaraDrusel);
            figure.Do(Trick.Spin);
        }
    }
}
