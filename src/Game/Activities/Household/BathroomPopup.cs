/*
 * Trades game time for energy in the bathroom. The base class runs the dialogue: Start reads
 * Refusal to choose between a plain message and a question that names cost and gain, and a "yes"
 * goes through confirmSelection to Count and on to Pause.Take, which moves the clock and leaves
 * for the intermission scene. The two sealed classes supply picture, texts and numbers, and each
 * keeps its own counter, done flag and last part of the day in GameData.
 */
namespace CoreGame;

/// <summary>A stay in the bathroom takes some minutes and gives strength back, once in each part of the day.</summary>
public abstract class BathroomPopup(string drawing, string questionKey, breakEnum mode, int minutes, int energy) : menuBase
{
    protected const int CountLimit = 5;

    /// <summary>Why the player cannot go now; null when he can.</summary>
    protected abstract string? Refusal { get; }

    public override void Start()
    {
        var frame = Refusal is { } reason ? Refuse(reason) : Offer();
        (frame.Picture, frame.PictureSize) = (Picture.Load($"art/indoor/bath/{drawing}.svg"), new(300, 220));
        base.Start();
    }

    /// <summary>Notes the visit for the rest of the day.</summary>
    protected abstract void Count();

    private QuestionFrame Refuse(string reason)
    {
        var frame = AddMessage();
        frame.Text = reason;
        return frame;
    }

    private QuestionFrame Offer()
    {
        var frame = AddQuestion("", confirmSelection);
        frame.Heading = TextLibrary.showText(questionKey);
        frame.Text = TextLibrary.showText("tX_TimeNeeded", $"{minutes}") + "\n"
            + ColorText.ToGreen(TextLibrary.showText("tX_bathPanelEnergyReward", $"{energy}"));
        return frame;
    }

    private void confirmSelection()
    {
        // Refusal is worked out afresh here. After a first "yes" Count has set the done flag, so a
        // second one stops at this line and brings no more energy.
        if (Refusal != null) return;
        soundLibrary.playSound(soundEnum.click01);
        // Has to come before Pause.Take, which advances the clock: Count stores the current part
        // of the day, and that must be the one in which the visit began.
        Count();
        // The sum is capped at the maximum: with 90 of 100 energy, a reward of 20 ends at 100.
        GameData.energy = Math.Min(GameData.energy + energy, GameData.maxEnergy);
        Pause.Take(_gamebase, mode, minutes, $"{TextLibrary.showText("tX_energy")} +{energy}");
    }
}

[Popup(popupName.bathingPopup, Caption = "UIX_BATH")]
public sealed class bathingPopup()
    : BathroomPopup("tub", "tX_bathPanelTitle", breakEnum.bathing, GameData.bathTimeCost, GameData.bathEnergyReward)
{
    protected override string? Refusal =>
        GameData.bathCount > CountLimit ? TextLibrary.showText("tX_bathPanelOverCount", $"{CountLimit}")
        : GameData.doneBathTime ? TextLibrary.showText("tX_bathPanelOverTime", TextDisplayHelper.ShowTimeName(GameData.lastBathTime))
        : null;

    protected override void Count() =>
        (GameData.bathCount, GameData.doneBathTime, GameData.lastBathTime) = (GameData.bathCount + 1, true, GameData.daypart);
}

[Popup(popupName.peeingPopup, Caption = "UIX_TOILET")]
public sealed class peeingPopup()
    : BathroomPopup("toilet", "tX_peeingPanelTitle", breakEnum.toilet, GameData.toiletTimeCost, GameData.toiletEnergyReward)
{
    protected override string? Refusal => GameData.toiletCount > CountLimit || GameData.doneToiletTime
        ? TextLibrary.showText("tX_peeingPanelOverTime", TextDisplayHelper.ShowTimeName(GameData.lastToiletTime))
        : null;

    protected override void Count() =>
        (GameData.toiletCount, GameData.doneToiletTime, GameData.lastToiletTime) = (GameData.toiletCount + 1, true, GameData.daypart);
}
