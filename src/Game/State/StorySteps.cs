namespace CoreGame;

// The steps of the long stories, as places in their lists in GameData. A step that is done is 1.
// Only the opening's bridge is one number, that of its step.

/// <summary>In `INTRO_CUTSCENE_BRIDGE_STATE`: the errand for coffee and the first work.</summary>
public static class IntroBridge
{
    public const int None = -1, ToTheMarket = 1, WithCoffee = 2, AtTheBoard = 3;
}

/// <summary>In `JULIA_HEARTQUESTSTATUS`, which begins with a place for each of her quests.</summary>
public static class JuliaStep
{
    public const int SenosPast = 5, SenosSecondTale = 6, Evidence = 9;
}

/// <summary>In `STORY_JOKOASIH`.</summary>
public static class JokoAsihStep
{
    public const int Confided = 0, HealerMet = 1, HotelBuilt = 2, FirstMemory = 3, LastMemory = 6, RitualBegun = 7, RitualReady = 8;
}

/// <summary>In `BASKORO_ARRESTED_EVENT`.</summary>
public static class BaskoroStep
{
    public const int Reported = 0, Evidence = 1, Statements = 2, DidisErrand = 3, RarasErrand = 4, Kidnapped = 5, FirstClues = 6,
        DidisWatch = 7, BuildingSearched = 8, LastClues = 9, CabinRaided = 10, NewsCalled = 11;
}

/// <summary>In `BRANDON_ARRESTED_EVENT`.</summary>
public static class BrandonStep
{
    public const int ReportFetched = 0, ParentsAsked = 1, JuliaMet = 2, Dressed = 3, BridgeMended = 4, Equipped = 5, HidingFound = 6,
        MapFound = 7, MadeLeader = 8, Celebrated = 9, MovedUp = 10, RentCollected = 11;
}

/// <summary>In `LUNAR_EVENT`.</summary>
public static class LunarStep
{
    public const int Promised = 0, Lanterns = 1, Tents = 2, Inspected = 5, LionMet = 6, Dressed = 7, Accepted = 8, Over = 9;
}

/// <summary>In `IDUL_ADHA_2025_EVENT`.</summary>
public static class OrphansStep
{
    public const int Biscuits = 0, Envelopes = 1, Nopandi = 2, Alex = 3, BuTuti = 4, Receipt = 5, Grass = 6, FeastHeld = 7;
}
