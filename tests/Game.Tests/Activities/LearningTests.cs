/*
 * Checks training, its refusals, the wife's studies and graduation. Click waits for a popup,
 * presses a button by name and returns it, which lets a test press the same button twice. Graduate
 * walks through the campus popup; skills, clothes and family must be set before it, whereas the
 * money is its argument. A refused player stays where he is, an accepted one reaches another
 * scene.
 */
using CoreGame;
using Tirovan.Engine;

namespace Tirovan.Tests.Activities;

public sealed class LearningTests : SceneTest
{
    [Theory]
    [InlineData("inside_gudangPakRT", "kaca", skillType.communication, 3, 0)]
    [InlineData("inside_kosan01", "currentStudyItem", skillType.intelligence, 6, 0)]
    [InlineData("inside_kosan02", "currentFitnessItem", skillType.strength, 5, 0)]
    [InlineData("inside_rumah_secondFloor", "currentFitnessItem", skillType.strength, 9, 0)]
    [InlineData("inside_gym", "treadmill", skillType.strength, 6, 15)]
    public void Better_places_train_better(string scene, string thing, skillType skill, int gain, int price)
    {
        (GameData.money, GameData.FURNITURE_LEVEL[1, 1]) = (15, 2);
        Open(scene);
        Find<trainingItem>($"/objects/{thing}").Use();
        var yes = Click("yes");
        // The second click on the same button must not train again, or energy would fall to 80
        // instead of 90.
        yes.Click();
        Host.Frame();
        UntilIn(scene);
        Assert.Equal((gain, 15 - price, 90), (Skill.Of(skill)!.Experience, GameData.money, GameData.energy));
    }

    /// <summary>
    /// Each limit is tried from both sides: 40 pays the price of 40 but 39 does not, 30 gained
    /// today is too much but 29 is not, and 500 experience is the end while 499 still allows
    /// training.
    /// </summary>
    [Theory]
    [InlineData(39, 0, 0, "tX_trainingNoMoney"), InlineData(40, 30, 500, "tX_trainingBodySore")]
    [InlineData(40, 29, 500, "tX_trainingMaxStrength"), InlineData(40, 29, 499, null)]
    public void An_exercise_is_refused_with_its_reason(int money, int today, int experience, string? reason)
    {
        Open("inside_gym");
        (GameData.money, GameData.strGainToday, GameData.BODY_PHYSIC_XP) = (money, today, experience);
        Controller.InstantiatePopup(popupName.training, new trainingPacket { price = 40 });
        Click("yes");
        // The packet in passedData shows that the training has begun, which may happen only
        // without a reason against it.
        Assert.Equal(reason == null, GameData.passedData is trainingPacket);
        if (reason != null) AssertTold(TextLibrary.showText(reason));
    }

    /// <summary>
    /// Up to growth 50 a child without a room of its own stops her beauty studies; 51 or a room is
    /// enough. Finance stays open in each row.
    /// </summary>
    [Theory]
    [InlineData(50, false, false), InlineData(51, false, true), InlineData(50, true, true)]
    public void A_small_child_keeps_the_wife_from_her_studies(int growth, bool hasRoom, bool studies)
    {
        (GameData.BABY_NAME, GameData.CHILD_GROWTHLEVEL, GameData.CHILDROOM_COMPLETE) = ("Asep", growth, hasRoom);
        Assert.Equal((studies, true), (Skill.Of(skillType.beauty)!.Refusal == null, Skill.Of(skillType.finance)!.Refusal == null));
    }

    /// <summary>
    /// Each row misses one condition: farming at 1 instead of 2, no gown, or 9999 instead of 10000.
    /// No money is taken then.
    /// </summary>
    [Theory]
    [InlineData(1, 1, 10000), InlineData(2, 0, 10000), InlineData(2, 1, 9999)]
    public void A_graduate_needs_two_courses_the_gown_and_the_fee(int farming, int gowns, int money)
    {
        (GameData.CONSTRUCTION_SKILL, GameData.FARMING_SKILL, GameData.OWNED_COSTUME[(int)costume.Toga]) = (3, farming, gowns);
        Graduate(money);
        Assert.Equal(("outdoor_kampus", money), (App.Scenes.Current!.Name, GameData.money));
    }

    [Fact]
    public void The_wife_graduates_before_her_own_family()
    {
        (GameData.MARRIED, GameData.WIFE_ID, GameData.BRING_FAMILY) = (1, (int)NPCAlias.Windy, [1, 1]);
        (GameData.WIFE_SKILL[0], GameData.WIFE_SKILL[6], GameData.BABY_NAME, GameData.BABY_GENDER) = (3, 3, "Asep", 1);
        GameData.CHILD_GROWTHLEVEL = 1;
        Graduate(10000);
        UntilIn("GraduationScene");
        var scene = App.Scenes.Current!;
        // Both families are invited, yet only the wife's parents may stand in the scene.
        Assert.Equal(["family_ayahWindy", "family_ibuWindy"],
            scene.Entities.Select(entity => entity.Name).Where(name => name.StartsWith("family_", StringComparison.Ordinal)));
        // The fee of 10000 is gone, and only index 1, the wife's own graduation, is marked.
        Assert.Equal((0, 0, 1), (GameData.money, GameData.GRADUATION_COMPLETE[0], GameData.GRADUATION_COMPLETE[1]));
        Assert.True(Controller.cutSceneIsRunning);
        var talks = Find<NPCInteraction>("/characters/Windy").ConversationList;
        // TrueForAll also holds for an empty list, so the count is checked as well.
        Assert.True(talks.Count > 1 && talks.TrueForAll(talk => talk.Texts.Count == 1));
        Assert.NotNull(scene.Find("/characters/baby"));
        Assert.Contains("hat-mortar", Looks.Find(NPCPortraitLibrary.LookOf("Wife")).Portrait);
    }

    private void Graduate(int money)
    {
        Open("outdoor_kampus");
        // Written after the scene has opened, so the fee is weighed against exactly this sum.
        GameData.money = money;
        Controller.InstantiatePopup(popupName.collegeTraining);
        Click("Graduation");
        Click("yes");
        Host.Run(0.2f);
    }

    private Widget Click(string name)
    {
        // Gives the popup of the step before time to appear; without it the search could meet the
        // old one.
        Host.Run(0.3f);
        var button = Controller.PopUpObject!.Tree().Last(widget => widget.Name == name);
        button.Press();
        return button;
    }

    /// <summary>
    /// Looks in the notice and not in the popup that Click uses. One part must show exactly this
    /// text, since a collection is searched and not a string.
    /// </summary>
    private static void AssertTold(string text) => Assert.Contains(text, Controller.noticeObject!.Tree().Select(part => part.VisibleText));
}
