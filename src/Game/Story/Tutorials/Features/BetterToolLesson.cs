namespace CoreGame;

/// <summary>Shows that the player can change to a better version of a tool in his bag. The bag then has a hint of its own.</summary>
public abstract class BetterToolLesson(string textKey) : Lesson
{
    protected override HudPart Hud => HudPart.Right;
    protected override Action[] Steps => [OpenTheBag];

    private void OpenTheBag()
    {
        Say(textKey);
        PointAt(Spot.Of(Stage.hud!.BagButton));
        ExpectReport();
    }

    protected override void Finish() => Complete((int)Name);
}

[Lesson(tutorialEnum.specialToolScavenging)]
public sealed class BetterGloveLesson() : BetterToolLesson("tX_scavengingToolTutorial01");

[Lesson(tutorialEnum.specialToolFishing)]
public sealed class BetterRodLesson() : BetterToolLesson("tX_fishingToolTutorial01");

[Lesson(tutorialEnum.specialToolGardening)]
public sealed class BetterCanLesson() : BetterToolLesson("tX_gardenToolTutorial01");

[Lesson(tutorialEnum.specialToolCrafting)]
public sealed class BetterToolboxLesson() : BetterToolLesson("tX_craftingToolTutorial01");
