using System.Numerics;
using CoreGame;
using Tirovan.Engine;

namespace Tirovan.Tests;

public class LessonTests : SceneTest
{
    private void Begin(string scene, tutorialEnum lesson)
    {
        Open(scene);
        tutorialManager.startTutorial(lesson, 0);
        Host.Run(1);
        if (ShotFolder != null) Host.Shot(Path.Combine(ShotFolder, $"lesson-{lesson}.png"));
    }

    private void Press(Key key)
    {
        App.Input.KeyDown(key);
        Host.Run(0.05f);
        App.Input.KeyUp(key);
    }

    [Fact]
    public void A_strict_lesson_lets_only_its_target_be_used_and_E_goes_there()
    {
        GameData.DAY = 2;
        Begin("inside_gudangPakRT", tutorialEnum.Sleeping);
        var start = Player.WorldPosition;
        Controller.ClickGameFunction(Find<Zone>("lemari").Bounds.Center);
        Controller.ClickGameFunction(start + new Vector2(2, 0));
        Host.Run(2);
        Assert.Equal((start, null), (Player.WorldPosition, Popup));
        Assert.False(tutorialManager.checkForNextStep("lemari"));

        Press(Key.E);
        Until(() => Popup == "sleeping");
        Assert.Equal(2, tutorialManager.currentStep);
        Assert.True(tutorialManager.checkForNextStep("sleeping"));
        Assert.False(tutorialManager.IsRunning(tutorialEnum.Sleeping));
        Assert.False(tutorialManager.checkForNextStep("sleeping"));
        Assert.Empty(tutorialManager.instance!.Hints.Children);
    }

    [Fact]
    public void A_lesson_whose_target_is_missing_gives_the_scene_back()
    {
        Begin("area02", tutorialEnum.Sleeping);
        Assert.False(Controller.tutorialIsRunning);
        Assert.Equal("", GameData.MOVEBACK_CUTSCENE_AFTER_SAVE);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void The_bag_comes_back_after_the_quick_sale_also_when_the_scene_closes_in_its_middle(bool sells)
    {
        DataLoader.addItem(itemLibrary.instance.ReferenceItemList[(int)ItemEnum.Roti]);
        var (bag, money) = (GameData.Backpack.ToArray(), GameData.money);
        Begin("area01", tutorialEnum.jualInstant);
        Assert.Equal([ItemEnum.SampahKaleng], GameData.Backpack.Where(slot => slot.HasItem).Select(slot => (ItemEnum)slot.Item));
        if (sells)
        {
            var hand = tutorialManager.instance!.Hints.Children.OfType<dragIndicator>().Single();
            App.Input.PointerPress(hand.Start);
            App.Input.PointerMove(hand.Aim!.Value);
            App.Input.PointerRelease(hand.Aim.Value);
            Host.Run(0.2f);
        }
        else Open("area02");
        Assert.False(Controller.tutorialIsRunning);
        Assert.Equal(bag, GameData.Backpack);
        Assert.Equal(sells, GameData.money > money);
    }
}
