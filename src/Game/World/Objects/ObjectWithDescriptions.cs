namespace CoreGame;

/// Something that only has a story to tell.
public class ObjectWithDescriptions(SceneThing thing) : interactiveObject(thing)
{
    public virtual string TextKey => $"{Scene.Name}_{Entity.Name}_interactStatement";

    protected override bool WorksWithoutPower => true;
    protected override void TellLocked() { }

    public override void interactWithBuilding() => _gamebase.startConversation(TextLibrary.showText(TextKey));
}

/// The sign at the water says more to somebody with a rod.
public sealed class fishingPlaceHint(SceneThing thing) : ObjectWithDescriptions(thing)
{
    public override string TextKey => base.TextKey + (GameData.ABILITIES_DATA[(int)AbilityId.fishingRod] > 0 ? "AfterGettingPole" : "");
}
