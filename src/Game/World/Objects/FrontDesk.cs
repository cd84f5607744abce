namespace CoreGame;

/// A desk with nothing to sell: whoever sits behind it answers.
public sealed class FrontDesk(SceneThing thing) : PopupCaller(thing)
{
    private ITappable? Clerk => Present(Thing.Serves[0]);

    public override string Caption => Clerk?.Caption ?? base.Caption;

    public override void interactWithBuilding() => Clerk?.Use();
}
