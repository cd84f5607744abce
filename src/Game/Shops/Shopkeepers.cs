namespace CoreGame;

/// Who stands behind the counters.
public static class Shopkeepers
{
    private const string Intern = "Anak_Magang";

    /// The look of whoever serves in a shop: one of its own people, or whoever minds it while they are away.
    public static string LookOf(string place)
    {
        var staff = NPCDataLibrary.NPCDataList.Select(resident => resident.alias.ToString())
            .Where(resident => NPCDataLibrary.getWorkplace(resident) == place).ToArray();
        if (staff.Length == 0) return $"penjagaToko/{place}";
        return Array.Find(staff, IsHere) is { } present ? NPCPortraitLibrary.LookOf(present) : place switch
        {
            nameof(sceneName.inside_warung) => nameof(NPCAlias.BuNoer),
            nameof(sceneName.inside_warungMilah) => "adikMilah",
            nameof(sceneName.inside_klinik) => "susterPengganti",
            _ => Intern,
        };
    }

    private static bool IsHere(string resident) => App.Scenes.Current?.Find($"/characters/{resident}") != null;
}
