using System.Reflection;
using System.Text.RegularExpressions;

namespace CoreGame;

/// <summary>What slots keep of the content: how far the player has come with residents and pets, and what grows in the garden.</summary>
public static partial class SavedTown
{
    /// <summary>The first version kept only so many numbers of a resident.</summary>
    private const int ShortestRow = 8;

    // The order of the numbers in a row, after the resident's own number
    private static readonly FieldInfo[] friendship =
    [
        .. ((string[])
        [
            nameof(NPCData.friendshipStatus), nameof(NPCData.relationshipLevel), nameof(NPCData.relationshipXp),
            nameof(NPCData.firstMeetCutscenePlayed), nameof(NPCData.scheduledForDating), nameof(NPCData.scheduledForDatingNextWeek),
            nameof(NPCData.firstDateCompleted), nameof(NPCData.hasReceivedGift), nameof(NPCData.hasTalkedToday),
            nameof(NPCData.secondDateCompleted), nameof(NPCData.scheduledForDating_SecondDate),
            nameof(NPCData.scheduledForDatingNextWeek_SecondDate), nameof(NPCData.honeymoonCompleted),
            nameof(NPCData.scheduledForHoneymoon), nameof(NPCData.scheduledForHoneymoonNextWeek), nameof(NPCData.secondDateAnswer),
        ]).Select(name => typeof(NPCData).GetField(name)!),
    ];

    /// <summary>A row of numbers for each resident.</summary>
    [Saved("NPC_DATA")]
    public static string Residents
    {
        get => string.Join('-', NPCDataLibrary.NPCDataList.Select(resident =>
            string.Join(',', friendship.Select(part => Convert.ToInt32(part.GetValue(resident))).Prepend((int)resident.alias))));
        set
        {
            var rows = RowEnd().Split(value).Select(ValueText.ReadNumbers).Where(row => row.Count >= ShortestRow);
            foreach (var row in rows.DistinctBy(row => row[0])) Restore(row);
        }
    }

    [Saved("PETDATALIST")]
    public static List<petDataToSave> Pets
    {
        get => [.. NPCDataLibrary.preparePetDataToSavegame(NPCDataLibrary.petDataList)];
        set
        {
            foreach (var (pet, stored) in NPCDataLibrary.petDataList.Zip(value))
                if (stored.petName is { Length: > 0 }) pet.Become(stored);
        }
    }

    [Saved("PLANT_SLOTS")]
    public static List<plantSlot> Garden
    {
        get => plantLibrary.instance.plantSlotList;
        set => plantLibrary.instance.plantSlotList = value;
    }

    /// <summary>Back to a new game: no resident knows the player, he has no pets, and nothing grows in the garden.</summary>
    public static void Reset()
    {
        NPCDataLibrary.resetNPCData(NPCAlias.none);
        NPCDataLibrary.resetPetData(-1);
        plantLibrary.resetGarden();
    }

    private static void Restore(List<int> row)
    {
        if (NPCDataLibrary.getCharacterFromIndex(row[0]) is not { } resident) return;
        foreach (var (part, number) in friendship.Zip(row.Skip(1)))
            part.SetValue(resident, part.FieldType == typeof(bool) ? number == 1 : number);
    }

    /// <summary>Matches a dash that ends a row. A dash in front of a number is a minus.</summary>
    [GeneratedRegex(@"(?<=\d)-")]
    private static partial Regex RowEnd();
}
