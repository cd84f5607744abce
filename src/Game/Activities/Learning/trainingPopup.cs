/*
 * Shows the terms of a trainingPacket and sends the player off to train. The constructor makes an
 * empty frame, and Start fills it from the packet in storedData. A "yes" runs goTraining, which
 * checks money and skill once more and then hands the same packet to the intermission scene
 * through GameData.passedData.
 */
namespace CoreGame;

/// <summary>Asks before an exercise or a lesson. It is paid for and takes effect in the intermission scene.</summary>
[Popup(popupName.training)]
public sealed class trainingPopup : menuBase
{
    private readonly QuestionFrame frame;
    private bool wasClicked;

    public trainingPopup() => frame = AddClosable(new QuestionFrame(""));

    public override void Start()
    {
        // Without a packet, or with a type that belongs to no skill, there is nothing to ask, so
        // the popup closes before base.Start.
        if (storedData is not trainingPacket module || Skill.Of(module.type) is not { } skill)
        {
            Log.Error("error, cannot catch trainingData from passedVar");
            closeMenu();
            return;
        }
        base.Start();
        (frame.Title, frame.Picture, frame.PictureSize) = (skill.Name, skill.Icon, new(120));
        frame.Things.Add(new SkillProgress(skill, 720));
        // When a "yes" would be refused, the reason stands here instead of the gain
        (frame.Heading, frame.Text) =
            (TextLibrary.showText(module.TrainingQuestion, skill.Name), skill.Refusal ?? $"{skill.Name} +{module.skillGain}");
        frame.Note = string.Join("  ·  ", Costs(module));
        var yes = frame.Answer(TextDisplayHelper.DisplayUIText(UITextDisplay.YES), () => goTraining(module, skill));
        var no = frame.Answer(TextDisplayHelper.DisplayUIText(UITextDisplay.NO), closeMenu, ButtonKind.Leave);
        (yes.Name, no.Name) = ("yes", "no");
        // Confirming the popup does the same as pressing "yes", so both take the one path through
        // goTraining.
        Confirmed += yes.Press;
    }

    private static IEnumerable<string> Costs(trainingPacket module)
    {
        // Free training leaves the price out: the note then has two parts instead of three.
        if (module.price > 0) yield return Written.Entry(TextLibrary.showText("tX_Price"), Written.Money(module.price));
        yield return TextLibrary.showText("tX_TimeNeeded", $"{module.timeNeeded}");
        yield return $"{TextLibrary.showText("tX_energyNeeded")}{module.energyNeeded}";
    }

    private void goTraining(trainingPacket module, Skill skill)
    {
        if (wasClicked) return;
        // Set before the checks and not cleared again, because both ways out leave this popup. A
        // second press can therefore neither repeat the notice nor start the scene twice.
        wasClicked = true;
        // Missing money is named first; the skill is asked for its refusal only when the price can
        // be paid.
        if ((GameData.money < module.price ? TextLibrary.showText("tX_trainingNoMoney") : skill.Refusal) is { } refusal)
        {
            closeMenu();
            _gamebase._noticeManager.instantiateNotice("selfnotice", refusal);
            return;
        }
        soundLibrary.playSound(module.price > 0 ? soundEnum.money : soundEnum.click02);
        GameData.passedData = module;
        _gamebase.instantlyGoToScene(nameof(sceneName.breakScene));
    }
}
