namespace CoreGame;

/// The groups of the heads-up display, of which a lesson leaves only those that it needs.
[Flags]
public enum HudPart
{
    None = 0,
    /// Clock, energy, money and the belt.
    Left = 1,
    /// The name of the place.
    Mid = 2,
    /// Vehicle, rod, map and bag.
    Right = 4,
    /// Presents and the phone.
    BottomRight = 8,
    All = Left | Mid | Right | BottomRight,
}
