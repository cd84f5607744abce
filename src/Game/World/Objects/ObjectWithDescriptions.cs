namespace CoreGame;

/// Something that only has a story to tell.
public sealed class ObjectWithDescriptions(SceneThing thing) : interactiveObject(thing)
{
    protected override bool WorksWithoutPower => true;
    protected override void TellLocked() { }

    public override void interactWithBuilding() =>
        _gamebase.startConversation(TextLibrary.showText($"{Scene.Name}_{Entity.Name}_interactStatement"));
}
