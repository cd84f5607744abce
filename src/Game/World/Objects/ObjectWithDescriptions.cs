namespace CoreGame;

/// Something that only has a story to tell.
public class ObjectWithDescriptions(SceneThing thing) : interactiveObject(thing)
{
    private string? storyKey;
    private string subject = "";

    public virtual string TextKey => storyKey ?? $"{Scene.Name}_{Entity.Name}_interactStatement";

    protected override bool WorksWithoutPower => true;
    protected override void TellLocked() { }

    /// For a thing that changes with the story.
    public void Describe(string textKey, string name) => (storyKey, subject) = (textKey, name);

    public override void interactWithBuilding() => _gamebase.startConversation(TextLibrary.showText(TextKey, subject));
}

/// The sign at the water says more to somebody with a rod.
public sealed class fishingPlaceHint(SceneThing thing) : ObjectWithDescriptions(thing)
{
    public override string TextKey => base.TextKey + (GameData.ABILITIES_DATA[(int)AbilityId.fishingRod] > 0 ? "AfterGettingPole" : "");
}
