namespace CoreGame;

/// <summary>For the game's support: loads an online slot of some player, and writes it back with nothing changed but the gallery.</summary>
public sealed class galleryEditor
{
    private const string GalleryKey = "CGDATA";

    /// <summary>The slot that was loaded. It is saved to where it came from, whatever has been typed since.</summary>
    private (SaveService Service, int Slot, List<saveObject> Values)? loaded;

    public string usernameInput = "";
    public int slotTouse;

    /// <summary>The scenes of the gallery in the order of `CGenum`; true for those that the player has seen.</summary>
    public bool[] eventToggles { get; } = new bool[GameData.CGDATA_length];
    public bool IsBusy { get; private set; }
    public bool IsLoaded => loaded != null;
    public string Outcome { get; private set; } = "";

    public async Task loadCGData()
    {
        if (IsBusy) return;
        (loaded, IsBusy, Outcome) = (null, true, "Loading...");
        Array.Clear(eventToggles);
        Tell(await Load(slotTouse));
    }

    public async Task saveCGData()
    {
        if (loaded is not var (service, slot, values)) return;
        (loaded, IsBusy, Outcome) = (null, true, "Saving...");
        var others = values.Where(value => value.key != GalleryKey);
        var reply = await service.Upload(slot, false, [.. others, new(GalleryKey, CGInttoString())]);
        Tell(reply.IsSuccess ? $"ONLINE SAVE SUCCESSFUL. message from server: {reply.Result}"
            : $"WARNING, save game is not successful ({Problem(reply, "database")}). message from server: {reply.Message}");
    }

    public string CGInttoString() => string.Join(',', eventToggles.Select(isOn => isOn ? 1 : 0));

    /// <summary>The numbers of a list such as "0,1,1"; null when the text is no list of numbers.</summary>
    private static int[]? CGStringToInt(string? text) =>
        text?.Split(',') is { } parts && parts.All(part => int.TryParse(part, out _)) ? [.. parts.Select(int.Parse)] : null;

    private async Task<string> Load(int slot)
    {
        var service = new SaveService { Owner = userNameDecryptor.OwnerOf(slot, userNameDecryptor.decryptText(usernameInput)) };
        if (service.Owner is "") return "That is no support text.";
        if (!service.IsAvailable) return "The settings name no save_service and serverKey.";
        var reply = await service.Download(slot);
        if (reply.Result is not { } values) return $"Failed to fetch online data ({Problem(reply, "server")})";
        if (CGStringToInt(values.FindLast(value => value.key == GalleryKey).value) is not { } flags) return "That slot holds no gallery.";
        for (var i = 0; i < eventToggles.Length; i++) eventToggles[i] = flags.ElementAtOrDefault(i) == 1;
        loaded = (service, slot, values);
        return $"Slot {slot} of {service.Owner} is loaded.";
    }

    private static string Problem<T>(AsyncResult<T> reply, string atTheFarEnd) =>
        $"{(reply.ErrorCode == ErrorCode.ServerFailure ? atTheFarEnd : "connection")} problem";

    private void Tell(string outcome)
    {
        IsBusy = false;
        Log.Info(Outcome = outcome);
    }
}
