/*
 * Shows a course with its progress and its price, or a tick once it is finished. A click either
 * gives the reason for a refusal as a notice, or packs the terms of the lesson into a
 * trainingPacket and opens the training popup with it. Nothing is paid here; the packet carries
 * the price onwards.
 */
namespace CoreGame;

/// <summary>A course on the notice board. It leads to the next lesson, or says why there is none.</summary>
public sealed class courseSelectionButton : CardButton
{
    private const int LessonPrice = 40;
    private static readonly Vector2 afterTheLecture = new(6.5f, -5.5f);
    private readonly Skill skill;

    public courseSelectionButton(float width, Skill skill) : base(new(width, 146))
    {
        (this.skill, Name) = (skill, skill.Name);
        // Positions count from the middle of the card, so subtracting half the width measures from
        // its left edge: the icon has its centre 80 from that edge and covers 30 to 130.
        Add(new Image(skill.Icon) { Size = new(100), Position = new(80 - width / 2, 2) });
        Add(new Label(Name, Style.Name with { MaxLines = 1 }) { Size = new(700, 50), Position = new(510 - width / 2, 30) });
        Add(new SkillProgress(skill, 700) { Position = new(510 - width / 2, -26) });
        Widget cost = skill.IsFinished ? new Image(Icons.Get("tick")) { Size = new(64) } : new PriceTag(Price.Money(LessonPrice));
        Add(cost).Position = new(width / 2 - 100, 2);
        Clicked += gotoCoursePopup;
    }

    private void gotoCoursePopup()
    {
        var scene = gameBase.instance!;
        // Asked at the click and not when the card is built, so the answer fits the state of the
        // skill at that moment.
        if (skill.Refusal is { } refusal)
        {
            scene._noticeManager.instantiateNotice("selfnotice", refusal);
            return;
        }
        soundLibrary.playSound(soundEnum.click02);
        var isOnCampus = scene.GetSceneName() == nameof(sceneName.inside_kampus);
        var module = new trainingPacket
        {
            type = skill.Type, price = LessonPrice, TrainingQuestion = skill.IsWifes ? "tX_courseQuestion_wife" : "tX_courseQuestion",
            sceneToMoveTo = scene.GetSceneName(), playerDirection = Direction.front,
            playerPosition = isOnCampus ? afterTheLecture : scene.PlayerPlace,
        };
        // Player and wife can both learn communication, so the news names the wife
        var gain = $"{Name} + {module.skillGain}";
        // Set after the packet has been built, because the text contains the gain that the packet
        // itself holds.
        module.thingsToAnnounce = [skill.Type == skillType.wifecommunication ? Written.Entry(TextLibrary.showText("tX_wife"), gain) : gain];
        scene.InstantiatePopup(popupName.training, module);
    }
}
