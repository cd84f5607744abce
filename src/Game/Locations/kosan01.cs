namespace CoreGame.Locations;

/// <summary>The room at Mpok Lela's.</summary>
public sealed class kosan01() : RentedRoom(home: 1);
