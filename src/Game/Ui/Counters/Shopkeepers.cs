namespace CoreGame;

/// <summary>Who stands behind the counters.</summary>
public static class Shopkeepers
{
    private const string Intern = "Anak_Magang";

    /// <summary>The look of whoever serves in a shop: one of its own people, or whoever minds it while they are away.</summary>
    public static string LookOf(string place)
    {
        var staff = NPCDataLibrary.NPCDataList.Select(resident => resident.alias.ToString())
            .Where(resident => NPCDataLibrary.getWorkplace(resident) == place).ToArray();
        if (staff.Length == 0) return place == nameof(sceneName.inside_tokoBuku) ? Intern : $"penjagaToko/{place}";
        return Array.Find(staff, IsHere) is { } present ? NPCPortraitLibrary.LookOf(present) : place switch
        {
            nameof(sceneName.inside_warungMilah) => "adikMilah",
            nameof(sceneName.inside_klinik) => "susterPengganti",
            _ => Intern,
        };
    }

    /// <summary>The next words of the keeper who has this look, be he a resident or not.</summary>
    public static string GreetingOf(string look)
    {
        var keeper = App.Scenes.Current?.All<NPCInteraction>()
            .FirstOrDefault(keeper => keeper.NPCFunction == extraNPCFunction.storeKeeper && Guests.LookOf(keeper.SpeakerName) == look);
        var resident = NPCDataLibrary.NPCDataList.FirstOrDefault(resident => NPCPortraitLibrary.LookOf($"{resident.alias}") == look);
        IEnumerable<string> words =
        [
            .. keeper?.ConversationList.Select(talk => talk.Texts[0]) ?? [],
            .. resident?.greetings.counter.Versions.Select(line => TextLibrary.showText(line.TextByLanguage)) ?? [],
        ];
        return Turns.Next(words.Where(text => text.Length > 0).DefaultIfEmpty(TextLibrary.showText("tX_extraNPCRentalShop")), text => text);
    }

    private static bool IsHere(string resident) => App.Scenes.Current?.Find($"/characters/{resident}") != null;
}
