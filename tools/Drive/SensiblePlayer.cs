using CoreGame;

namespace Tirovan.Tools;

/// <summary>Lives as the town's prices expect the player to: two exercises, a meal, eight hours of work (four on Sunday), shopping, bed.
/// He works his way up from the internet café to a taxi.</summary>
public sealed class SensiblePlayer(Player player, Habits he)
{
    private const int Exercises = 2;
    private const ItemEnum Meal = ItemEnum.Roti;
    private static readonly jobType[] career = [jobType.PenjagaWarnet, jobType.OjekPangkalan, jobType.SopirTaksi];

    private static JobCheck Dream => Check(career[^1]);
    private static bool IsFitForHisDream => Dream is { HasCommunication: true, HasStrength: true, HasIntelligence: true };

    /// <summary>Plays from one morning to the next.</summary>
    public void LiveADay()
    {
        SpendTheDay();
        he.Sleep();
    }

    public void SpendTheDay()
    {
        he.GoTo(gameBase.HomeScene);
        for (var i = 0; i < Exercises && !IsFitForHisDream; i++) he.Train(SkillToLearn());
        EatWhenHungry();
        he.Work(career.Last(IsOpenToHim), GameData.DAY == (int)dayEnum.Sunday ? 4 : 8);
        EatWhenHungry();
        he.Visit(popupName.buyIndomarket);
        he.Buy(Meal);
        if (IsFitForHisDream && !Dream.HasCostume) BuyWorkClothes();
    }

    private void EatWhenHungry()
    {
        if (GameData.energy < GameData.maxEnergy && itemLibrary.checkBackpackItem(Meal)) he.Eat(Meal);
    }

    private static JobCheck Check(jobType job) => new(JobLibrary.instance.ReferenceJobList[(int)job]);

    private static bool IsOpenToHim(jobType job) => Check(job).Verdict is "tX_readyToWork" or "tX_workHourNotStarted";

    /// <summary>The skill to learn next. Strength comes first, since it opens the second job.</summary>
    private static skillType SkillToLearn() =>
        !Dream.HasStrength ? skillType.strength : !Dream.HasCommunication ? skillType.communication : skillType.intelligence;

    /// <summary>Buys the clothes for the next job, but never with the money for the debt on Sunday.</summary>
    private void BuyWorkClothes()
    {
        var clothes = CostumeLibrary.instance.ReferenceCostumeList[(int)Dream.Job.costumeRequirement];
        var debt = GameData.weeklyDebt.ElementAtOrDefault(GameData.CURRENT_WEEK - 1);
        if (GameData.money < clothes.price + debt || !OpeningHours.IsOpen(nameof(sceneName.inside_distro))) return;
        new Wardrobe(player, he).Buy(Dream.Job.costumeRequirement);
    }
}
