namespace CoreGame;

public enum fishingLocation
{
    none = -1, river, sewer, hole, pond, lake, fishery, bojonglima,
}

/// The investigations; each has a scene of its own.
public enum HiddenObjectName
{
    None, Area01, RumahPlayer, GedungTerbengkalai, KabinTengahHutan, HolidayHouse, Area01Brankas,
}
