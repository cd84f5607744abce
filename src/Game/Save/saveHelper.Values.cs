using System.Globalization;

namespace CoreGame;

public static partial class saveHelper
{
    /// <summary>A value of a slot; the key ends in the slot's number, such as "MONEY_3". Null when there is none.</summary>
    public static string? getStringKey(string key, bool isLocalSave) => ShelfOf(isLocalSave).Values.GetValueOrDefault(key);

    public static int getIntKey(string key, int defaultValue, bool isLocalSave) => Get(key, defaultValue, isLocalSave);
    public static bool getBoolKey(string key, bool defaultValue, bool isLocalSave) => Get(key, defaultValue, isLocalSave);

    /// <summary>The list has the length of the fallback.</summary>
    public static int[] getIntArrayKey(string key, int[] fallback, bool isLocalSave) => Get(key, fallback, isLocalSave);

    public static long getLongKey(string key, long defaultValue, bool isLocalSave) =>
        ReadLong(getStringKey(key, isLocalSave)) ?? defaultValue;

    public static long[] getLongArrayKey(string key, long[] fallback, bool isLocalSave) =>
        getStringKey(key, isLocalSave) is { } text ? SeparateStringsToUnsecuredLong(text) : fallback;

    /// <summary>An entry that is no number counts as 0.</summary>
    public static long[] SeparateStringsToUnsecuredLong(string value) => [.. value.Split(',').Select(part => ReadLong(part) ?? 0)];

    public static List<T> GetClassArray<T>(string? text) =>
        text != null && ValueText.TryRead(text, typeof(List<T>), null, true, out var list) ? (List<T>)list! : [];

    /// <summary>A value that the lists of slots show, such as "MONEY_3". Null for an empty slot.</summary>
    public static string? getBasicDataStringKey(string key, bool isLocalSave) => ShelfOf(isLocalSave).Summaries.GetValueOrDefault(key);

    /// <summary>Which life a slot holds, and how far it has come.</summary>
    internal static LifeMark LifeIn(int slot, bool isLocal) => ShelfOf(isLocal).Lives.GetValueOrDefault(slot);

    private static T Get<T>(string key, T otherwise, bool isLocalSave) =>
        getStringKey(key, isLocalSave) is { } text && ValueText.TryRead(text, typeof(T), otherwise, false, out var value)
            ? (T)value!
            : otherwise;

    private static long? ReadLong(string? text) => long.TryParse(text, CultureInfo.InvariantCulture, out var number) ? number : null;

    private static SlotShelf ShelfOf(bool isLocal) => isLocal ? local : online;
}
