namespace CoreGame;

/// A counter with people behind it.
public sealed class attendedShop(SceneThing thing) : PopupCaller(thing);
