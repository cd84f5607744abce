namespace CoreGame;

/// <summary>An object that only shows a text when the player uses it.</summary>
public class ObjectWithDescriptions(SceneThing thing) : interactiveObject(thing)
{
    private string? storyKey;
    private string subject = "";

    public virtual string TextKey => storyKey ?? $"{Scene.Name}_{Entity.Name}_interactStatement";

    protected override bool WorksWithoutPower => true;
    protected override void TellLocked() { }

    /// <summary>Sets another text, for an object that changes with the story.</summary>
    public void Describe(string textKey, string name) => (storyKey, subject) = (textKey, name);

    public override void interactWithBuilding() => _gamebase.startConversation(TextLibrary.showText(TextKey, subject));
}

/// <summary>The sign at the water, which says more to a player with a rod.</summary>
public sealed class fishingPlaceHint(SceneThing thing) : ObjectWithDescriptions(thing)
{
    public override string TextKey => base.TextKey + (GameData.ABILITIES_DATA[(int)AbilityId.fishingRod] > 0 ? "AfterGettingPole" : "");
}
