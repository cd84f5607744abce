namespace CoreGame;

/// <summary>The groups of the heads-up display, of which a lesson leaves only those that it needs.</summary>
[Flags]
public enum HudPart
{
    None = 0,
    /// <summary>Clock, energy, money and the belt.</summary>
    Left = 1,
    /// <summary>The name of the place.</summary>
    Mid = 2,
    /// <summary>Vehicle, rod, map and bag.</summary>
    Right = 4,
    /// <summary>Presents and the phone.</summary>
    BottomRight = 8,
    All = Left | Mid | Right | BottomRight,
}
