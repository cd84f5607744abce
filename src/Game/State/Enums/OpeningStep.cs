namespace CoreGame;

/// <summary>How far a new player has come with the story and the lessons of his first days.</summary>
public enum OpeningStep
{
    Over, Village, NecklaceSold, FetchCoffee, HasCoffee, GiveCoffee, CoffeeGiven, FindHome, FirstNight, FirstShift, Eat, HasEaten,
    LastHour, Errands, CupboardApp, QuickSale,
}
