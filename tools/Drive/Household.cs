using CoreGame;

namespace Tirovan.Tools;

/// <summary>Plays from a rented room to a house with a garage and a car. Before that the town has to know the player.</summary>
public sealed class Household(Player player, Habits he)
{
    private const int Friends = 6, Hearts = 2, Errands = 5, MostNights = 60;
    private readonly Visits visits = new(player, he);
    private readonly Favours favours = new(player, he);

    public Action[] Steps => [HelpNeighbours, BuyHouse, BuildGarage, OpenCarDealer, BuyCar];

    /// <summary>Makes friends and runs errands, since the owner sells only to people whom the town knows.</summary>
    private void HelpNeighbours()
    {
        var friends = NPCDataLibrary.NPCDataList.Where(resident => resident is { friendshipStatus: > 0, isWifeCandidate: false });
        foreach (var friend in friends.Take(Friends).ToArray()) visits.Befriend(friend.alias, Hearts);
        for (var nights = 0; GameData.QUEST_DAILY_QUESTCOMPLETEDCOUNT < Errands; nights++)
        {
            he.Expect(nights < MostNights, "enough errands");
            if (QuestManager.AvailableDailyQuest.Find(offer => Favours.ThingsFor(offer).Length > 0) is { } errand)
            {
                favours.TakeOn(errand);
                favours.Finish(errand);
            }
            else visits.Sleep();
        }
    }

    private void BuyHouse()
    {
        visits.Enter(nameof(sceneName.area03), _ => true);
        he.Use(player.Scene.First<LivingSpace>()!.Entity.Name);
        SayYes();
        he.Expect(player.Scene.Name == nameof(sceneName.inside_rumah) && GameData.OwnsHouse, "a house of his own");
    }

    /// <summary>Accepts the offer of a neighbour who has a place to live.</summary>
    public void SayYes()
    {
        he.ReadOn(() => Habits.Popup?.Tree().OfType<AnswerButton>().FirstOrDefault() is { IsOnScreen: true });
        player.Wait(0.5f);
        player.Tap(TextLibrary.showText("UIX_YES"));
        he.ReadOn();
    }

    private void BuildGarage()
    {
        Shortcuts.Collect(Construction.Of(itemToBuild.carGarage)!.Materials);
        visits.Enter(nameof(sceneName.garasi_rumah), _ => true);
        he.AskFor(popupName.itemBuild, "roomBuildingPoint");
        he.Press("yes");
        he.ReadOn();
        he.Expect(GameData.GARAGE_COMPLETE, "a garage");
    }

    private void OpenCarDealer() => GiveTheTown(villageBuildings.cardealer);

    private void BuyCar()
    {
        var car = Car.All.First(car => car.Ability == AbilityId.normalCar);
        visits.Enter(Ways.To(popupName.buyCar).Scene, _ => true);
        he.Visit(popupName.buyCar);
        he.Press(car.Name);
        he.Press("yes");
        he.ReadOn();
        he.Expect(car.IsOwned, "a car");
    }

    /// <summary>Gives the town one of the buildings for which the village hall collects.</summary>
    public void GiveTheTown(villageBuildings building)
    {
        var mission = Missions.Open.First(mission => mission.Building == building);
        Shortcuts.Collect(mission.Materials);
        visits.Enter(nameof(sceneName.inside_balaiDesa), _ => true);
        he.Visit(popupName.missionBoard);
        for (var page = Array.IndexOf(Missions.Open, mission); page > 0; page--) he.Press("next page");
        he.Press("build");
        he.Press("yes");
        he.ReadOn();
        he.Expect(mission.isDone(), $"the {building}");
    }
}
