namespace CoreGame;

/// <summary>What a prayer brings: more pay for some hours of work, or more friendship from the next present. `Place` is the index of
/// its charges and its size in GameData. Its texts name the usual size.</summary>
public sealed record Blessing(int Place, string Name, string Icon, int Charges, int Usual, int Festive, string Unit)
{
    public static readonly Blessing Fortune = new(0, "Fortune", "coin", Charges: 3, Usual: 25, Festive: 37, "%");
    public static readonly Blessing Relationship = new(1, "Relation", "heart", Charges: 1, Usual: 3, Festive: 4, "");

    /// <summary>True when the blessing is larger: in the mosque in the purple koko, or in church around Ascension Day.</summary>
    private static bool IsFestive => gameBase.instance?.GetSceneName() switch
    {
        nameof(sceneName.inside_masjid) => GameData.CURRENT_COSTUME == (int)costume.KokoUngu,
        nameof(sceneName.inside_gereja) => timeTool.isOnAscensionDay(),
        _ => false,
    };

    private int Reward => IsFestive ? Festive : Usual;

    public string Title => Text($"tX_prayer{Name}01");
    public string Promise => Text($"tX_prayer{Name}02");
    public string Question => Text($"tX_prayed{Name}");
    public string Feeling => Text($"tX_prayedEffect{Name}");

    /// <summary>Gives the blessing to the player. It replaces what is left of the last one of its kind.</summary>
    public void Grant() => (GameData.prayerEffectActive[Place], GameData.prayerEffectActiveRewards[Place]) = (Charges, Reward);

    private string Text(string key) => TextLibrary.showText(key).Replace($"+{Usual}{Unit}", $"+{Reward}{Unit}", StringComparison.Ordinal);
}
