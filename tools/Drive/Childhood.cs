using System.Numerics;
using CoreGame;
using Tirovan.Engine;

namespace Tirovan.Tools;

/// <summary>Plays a father from the birth of his child to its school days. Every morning he reads what the child needs and sees to it. He
/// is given money and strength, and also the things for the child once he has bought some over the counter.</summary>
public sealed class Childhood(Player player, Habits he)
{
    private const string House = nameof(sceneName.inside_rumah), Upstairs = nameof(sceneName.inside_rumah_secondFloor);
    private const int MostDays = 120;
    private readonly Favours favours = new(player, he);
    private bool hasShopped;

    /// <summary>The kinds of needs that were met, and of help that was given for school.</summary>
    public HashSet<ChildGrowthQuestType> Met { get; } = [];
    public HashSet<ChildSchoolQuestType> Helped { get; } = [];

    /// <summary>Plays until the first morning on which the child is enrolled.</summary>
    public void UntilSchool()
    {
        GrowTo(GameData.ChildbigLevel);
        DayByDay(() => GameData.CHILD_SCHOOL_STATUS, () => { });
    }

    public void GrowTo(int growth) => DayByDay(() => GameData.CHILD_GROWTHLEVEL >= growth, () =>
    {
        if (QuestManager.takenChildGrowthQuest is [var need]) Meet(need);
    });

    /// <summary>Plays until the father has helped in so many different ways.</summary>
    public void HelpWithSchool(int ways) => DayByDay(() => Helped.Count >= ways, () =>
    {
        if (QuestManager.AvailableChildSchoolQuest is [var wish]) Help(wish);
    });

    /// <summary>Gets the plan for a toy, builds the toy, and sees the next morning what has come of the child's game.</summary>
    public void PlayWith(itemToBuild toy, NPCOptionButtonFunctionsEnum game)
    {
        var offer = QuestManager.AvailableAbilityToyQuest.First(quest => quest.id == Construction.Of(toy)!.Toy!.Quest);
        favours.TakeOn(offer);
        favours.Finish(offer);
        Build(toy, $"{toy}");
        he.Use($"{toy}");
        he.Reach(popupName.itemBuild);
        he.Press("yes");
        NextMorning();
        Choose(ChildPlacer.Name, new functionAspect(game));
        he.ReadOn();
    }

    /// <summary>Plays the chase: holds the button down and keeps the pointer on the child.</summary>
    public void Chase()
    {
        player.Until(() => player.IsFreeIn(nameof(sceneName.minigame_anakMakan)), "the chase", 10);
        var (scene, child) = (player.Scene, player.Scene.Find($"/characters/{kejarAnak_gameBase.ChildName}")!);
        App.Input.PointerPress(Vector2.Zero);
        player.Until(() =>
        {
            if (player.Scene == scene) App.Input.PointerMove(scene.Camera.ToCanvas(child.WorldPosition));
            return player.Scene != scene;
        }, "the last spoonful", 180);
        App.Input.PointerRelease(Vector2.Zero);
    }

    public void NextMorning()
    {
        Refresh();
        he.Sleep();
        he.ReadOn();
        Refresh();
    }

    private static void Refresh()
    {
        Shortcuts.Provide();
        Shortcuts.Rest();
    }

    private void DayByDay(Func<bool> isOver, Action work)
    {
        he.ReadOn();
        for (var day = 0; !isOver(); day++)
        {
            if (day > MostDays) throw new CannotException($"the child does not get beyond {GameData.CHILD_GROWTHLEVEL}");
            work();
            if (!isOver()) NextMorning();
        }
    }

    private void Meet(ChildGrowthQuest need)
    {
        var wife = $"{(NPCAlias)GameData.WIFE_ID}";
        switch (need.questType)
        {
            case ChildGrowthQuestType.giveFood:
                Choose(ChildPlacer.Name, new functionAspect(NPCOptionButtonFunctionsEnum.giveFoodToChild));
                Chase();
                break;
            case ChildGrowthQuestType.deliveryMan:
                he.GoTo($"{need.deliveryLocation}");
                he.Use("deliveryMan");
                break;
            case ChildGrowthQuestType.huntShoppingItem:
                if (!hasShopped && need.itemToShopLocation is shopLocation.buyIndomarket or shopLocation.buyOmegamart) Shop(need);
                Give((ItemEnum)need.itemToShop, wife);
                break;
            case ChildGrowthQuestType.findRegularItem:
                Give((ItemEnum)need.itemToGet, wife);
                break;
            default:
                Build(itemToBuild.childRoom, "roomBuildingPoint");
                break;
        }
        he.ReadOn();
        if (need.status != QuestStatus.Success || !need.isDone) throw new CannotException($"{need.questType} is not done");
        Met.Add(need.questType);
    }

    private void Shop(ChildGrowthQuest need)
    {
        (hasShopped, GameData.currentTime) = (true, 12 * 60);
        he.Visit(Enum.Parse<popupName>($"{need.itemToShopLocation}"));
        he.Buy((ItemEnum)need.itemToShop);
        he.ReadOn();
        // In the evening the wife is downstairs again, whatever her business is
        GameData.currentTime = 19 * 60;
        he.GoTo(House);
    }

    private void Help(ChildSchoolQuest wish)
    {
        Choose(ChildPlacer.Name, new ChildSchoolreminderAspect(wish));
        he.ReadOn();
        if (wish.questType == ChildSchoolQuestType.deliveryHelp)
        {
            he.GoTo("area06");
            he.Use("pintuKelasSD");
        }
        else if (SchoolWishes.WishOf(wish) is not ItemEnum.none and var thing) Give(thing, ChildPlacer.Name);
        he.ReadOn();
        if (wish.status != QuestStatus.Success || !wish.isDone) throw new CannotException($"{wish.questType} is not done");
        Helped.Add(wish.questType);
    }

    private void Build(itemToBuild what, string place)
    {
        Refresh();
        Shortcuts.Collect(Construction.Of(what)!.Materials);
        he.GoTo(Upstairs);
        he.Use(place);
        he.Reach(popupName.itemBuild);
        he.Press("yes");
        he.ReadOn();
    }

    private void Choose(string who, OptionAspect choice)
    {
        he.Use(who);
        var label = OptionLabels.Of(choice);
        he.ReadOn(() => Habits.Popup is NPCOptionPopup);
        player.Wait(2);
        player.Tap(label);
        player.Wait(0.3f);
    }

    private void Give(ItemEnum thing, string who)
    {
        new Visits(player, he).Hand(thing, who);
        he.ReadOn();
    }
}
