namespace CoreGame;

/// <summary>A counter with people behind it. Whoever of them is there answers; without them the goods are simply shown.</summary>
public sealed class attendedShop(SceneThing thing) : PopupCaller(thing)
{
    private const int AtTheTill = 1, ChoosesCoffee = 2;

    /// <summary>Milah's husband helps himself.</summary>
    private bool IsFamilyStall => Scene.Name == nameof(sceneName.inside_warungMilah) && StoryFacts.IsWife(NPCAlias.Milah);

    public override void interactWithBuilding()
    {
        var attendee = Array.Find(Thing.Serves, name => Present(name) != null);
        if (popupToBeCalled == popupName.buyIndomarket && ShopLessons.IsAboutCoffee && tutorialManager.currentStep == AtTheTill)
            tutorialManager.startTutorial(tutorialEnum.buyingItem, ChoosesCoffee);
        else if (attendee != null && !IsFamilyStall) _gamebase.interactWithNPC(NPCDataLibrary.getCharacter(attendee));
        else if (attendee != null || !CollectsRent(Scene.Name, "anakMagang")) base.interactWithBuilding();
    }
}
