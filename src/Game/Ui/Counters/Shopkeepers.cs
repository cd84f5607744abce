namespace CoreGame;

/// <summary>The people behind the counters: how they look and what they say.</summary>
public static class Shopkeepers
{
    private const string Intern = "Anak_Magang";

    /// <summary>The look of the person who serves in a shop: one of its own people, or a substitute while they are away.</summary>
    public static string LookOf(string place)
    {
        var staff = NPCDataLibrary.NPCDataList.Select(resident => resident.alias.ToString())
            .Where(resident => NPCDataLibrary.getWorkplace(resident) == place).ToArray();
        if (Array.Find(staff, IsHere) is { } present) return NPCPortraitLibrary.LookOf(present);
        if (App.Scenes.Current?.Name == place && Keepers.Select(LookOf).FirstOrDefault() is { } keeper) return keeper;
        return place switch
        {
            nameof(sceneName.inside_warungMilah) => "adikMilah",
            nameof(sceneName.inside_klinik) => "susterPengganti",
            _ when staff.Length > 0 || place == nameof(sceneName.inside_tokoBuku) => Intern,
            _ => $"penjagaToko/{place}",
        };
    }

    /// <summary>The next greeting of the keeper with this look, who may be a resident or an extra.</summary>
    public static string GreetingOf(string look)
    {
        var keeper = Keepers.FirstOrDefault(keeper => LookOf(keeper) == look);
        var resident = NPCDataLibrary.NPCDataList.FirstOrDefault(resident => NPCPortraitLibrary.LookOf($"{resident.alias}") == look);
        // The intern is only met at his counter, so he tells the news there
        if (resident != null && NPCDataLibrary.IsVoiceOnly(resident.alias) && TownNews.ToTell(resident) is { } news)
            return TextLibrary.showText(news.TextByLanguage);
        if (resident != null && (CheatingFoundOut.HurtsStill(resident.alias) || Dates.WasStoodUp(resident)))
            return TextLibrary.showText(Greeting.Of(resident).TextByLanguage);
        IEnumerable<string> words =
        [
            .. keeper?.ConversationList.Select(talk => talk.Texts[0]) ?? [],
            .. resident?.greetings.counter.Versions.Select(line => TextLibrary.showText(line.TextByLanguage)) ?? [],
        ];
        return Turns.Next(words.Where(text => text.Length > 0).DefaultIfEmpty(TextLibrary.showText("tX_extraNPCRentalShop")), text => text);
    }

    private static IEnumerable<NPCInteraction> Keepers =>
        App.Scenes.Current?.All<NPCInteraction>().Where(keeper => keeper.NPCFunction == extraNPCFunction.storeKeeper) ?? [];

    private static string? LookOf(NPCInteraction keeper) => Guests.LookOf(keeper.SpeakerName);
    private static bool IsHere(string resident) => App.Scenes.Current?.Find($"/characters/{resident}") != null;
}
