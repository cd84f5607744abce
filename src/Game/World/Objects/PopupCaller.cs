namespace CoreGame;

/// <summary>A cupboard, a shelf or a board that opens its popup.</summary>
public class PopupCaller(SceneThing thing) : interactiveObject(thing)
{
    private const int AtTheCupboard = 1, TakesTheLetters = 2;

    public popupName popupToBeCalled { get; private set; } =
        Enum.TryParse<popupName>(thing.Popup, out var popup) ? popup : popupName.blackscreen;

    public override string Caption =>
        PopupTemplates.Find(popupToBeCalled)?.Caption is { } caption ? TextLibrary.showText(caption)
        : PopupTemplates.Is<BuyMenu>(popupToBeCalled) ? TextDisplayHelper.DisplayUIText(UITextDisplay.BUY)
        : Attendant?.Caption ?? base.Caption;
    public override string? LeadsTo => GameData.IsJobSelectPopup.Contains(popupToBeCalled) ? "" : null;
    protected override string NotYet => popupToBeCalled switch
    {
        popupName.refrigatorPopUp or popupName.refrigatorWarungPopUp => "tX_notYet_fridge",
        _ when !GameData.IsJobSelectPopup.Contains(popupToBeCalled) => "tX_notYet_counter",
        _ when BagLessons.Letter == LetterStep.FindReader => Turns.Next("tX_notYet_board_letter"),
        _ => "tX_notYet_board",
    };
    protected override bool WorksWithoutPower => popupToBeCalled == popupName.cupboard;

    private bool WouldWakeTheWife => popupToBeCalled == popupName.useWifeClothing
        && GameData.daypart == dayPart.midnight && gameBase.IsFamilyHere();

    /// <summary>The minimarket shows its jobs only to a player who has its uniform.</summary>
    public override void Start()
    {
        base.Start();
        if (popupToBeCalled == popupName.jobselect5 && GameData.OWNED_COSTUME[(int)costume.Yomart] == 0) Entity.Active = false;
    }

    public override void interactWithBuilding()
    {
        checkCarOption();
        if (popupToBeCalled == popupName.cupboard && IsShownRound("tX_cupboardTutorial")) return;
        if (WouldWakeTheWife)
        {
            _gamebase.startConversation(TextLibrary.showText("tX_useWifeClothingMidnight"));
            return;
        }
        TellLessons();
        if (popupToBeCalled == popupName.buyTokobuku && CollectsRent(Scene.Name, "anakMagang")) return;
        if (popupToBeCalled == popupName.buyApartmentPopup && CollectsRent(nameof(sceneName.inside_pentHouse), "penjagaApartment")) return;
        // At a counter without a popup the player can talk to the person behind it
        if (popupToBeCalled == popupName.blackscreen && Attendant is { } attendant) attendant.Use();
        else _gamebase.InstantiatePopup(popupToBeCalled);
    }

    /// <summary>Lets the player, as the town's leader, collect a shop's rent from its clerk on Sundays.
    /// Returns false when no rent is owed or the clerk is not there.</summary>
    protected bool CollectsRent(string shop, string clerk)
    {
        if (!gameBase.IsRentalShopReady(shop) || Present(clerk) is not { } payer) return false;
        payer.Use();
        return true;
    }

    protected NPCInteraction? Present(string person) =>
        Scene.All<NPCInteraction>().FirstOrDefault(somebody => somebody.IsActive && somebody.Entity.Name == person);

    /// <summary>Chooses the car that belongs to this object, because the popup works with the chosen car.</summary>
    private void checkCarOption()
    {
        if (Enum.TryParse<carProfileEnum>(Thing.Car, out var car)) GameData.currentCarProfile = car;
    }

    private void TellLessons()
    {
        if (tutorialManager.IsRunning(tutorialEnum.kampusTutorial))
        {
            tutorialManager.checkForNextStep(Entity.Name);
            popupToBeCalled = popupName.collegeTraining;
        }
        else if (popupToBeCalled == popupName.cupboard && TutorialManagerGlobal.GetStepCitizensLetter() == AtTheCupboard)
            TutorialManagerGlobal.StartCitizensLetter(TakesTheLetters);
    }
}
