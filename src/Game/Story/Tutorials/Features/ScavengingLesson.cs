namespace CoreGame;

/// <summary>With Pak Tatang's glove on, the player searches his first heap.</summary>
[Lesson(tutorialEnum.scavengingTutorial)]
public sealed class ScavengingLesson : Lesson
{
    protected override HudPart Hud => HudPart.All;
    protected override Action[] Steps => [SearchTheHeap];

    /// <summary>With the glove, the player can search all heaps from now on.</summary>
    protected override void Begin()
    {
        scavengingManager.makeScavengingSpotsAvailable();
        scavengingManager.instance?.activateSceneGarbages();
    }

    private void SearchTheHeap()
    {
        Use("/objects/sampah_area01_01", y: 0.2f)?.Get<garbage>()?.enableGarbage();
        Say("tX_garbageTutorial01");
    }
}
