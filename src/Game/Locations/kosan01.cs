namespace CoreGame.Locations;

/// The room at Mpok Lela's.
public sealed class kosan01() : RentedRoom(home: 1);
