namespace CoreGame;

/// <summary>The kinds of sources. A source that is `Told` is written in the hints; all others are read from the game's tables.</summary>
public enum SourceKind
{
    Shop, Recycling, Recipe, Fishing, Treasure, Rubbish, Mound, Garden,
    Errand, Friendship, Farm, Child, Wife, Business, Swap, Present, Quest, Told,
}

/// <summary>One way to get a thing. `Where` is the shop's popup, the recipe, the water, the scene or whatever else gives it.</summary>
public sealed record ItemSource(SourceKind Kind, object? Where, Picture Picture, string Text, string Note = "");
