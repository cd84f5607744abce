namespace CoreGame;

/// <summary>A counter with shopkeepers. If one of them is there, the player talks to him; otherwise the list of goods opens.</summary>
public sealed class attendedShop(SceneThing thing) : PopupCaller(thing)
{
    private const int AtTheTill = 1, ChoosesCoffee = 2;

    /// <summary>True when the stall belongs to the player's wife, so he can take things without a talk.</summary>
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
