namespace CoreGame;

/// <summary>How long a list is that has a place for every value of an enumeration.
/// New values go to its end, so that saved games stay right.</summary>
internal static class PlacesFor<T> where T : struct, Enum
{
    public static readonly int Count = Enum.GetValues<T>().Max(value => Convert.ToInt32(value, null)) + 1;
}
