/*
 * Builds two entries for each water, one for fish and one for treasure. Both use the water as key,
 * so only the topic tells them apart. ItemSources uses Waters and Hours too, so a change here also
 * shows in the item search.
 */
namespace CoreGame;

/// <summary>The fish and the treasures of each water.</summary>
[Popup(popupName.fishingHint)]
public sealed class fishingHintMenu() : HintTopic("tX_FishingHintMenuTitle")
{
    public const string Fish = "Fishing", Treasure = "Treasure";

    /// <summary>Each water with the word for it in text keys.</summary>
    public static readonly (fishingLocation Water, string Word)[] Waters =
    [
        (fishingLocation.river, "River"), (fishingLocation.sewer, "Sewer"), (fishingLocation.hole, "Hole"),
        (fishingLocation.pond, "Pond"), (fishingLocation.lake, "Lake"), (fishingLocation.bojonglima, "BojongLima"),
    ];

    protected override IEnumerable<HintEntry> Entries => Waters.SelectMany(spot => (HintEntry[])
    [
        new(Fish, $"{spot.Water}", Text($"tX_Fishing{spot.Word}Hint"), () => HintPictures.Of(itemData.FishIn(spot.Water)),
            page => page.Finds(itemData.FishIn(spot.Water), fish => Hours(Catch.HoursOf((int)fish, spot.Water)))) { Subject = spot.Water },
        new(Treasure, $"{spot.Water}", Text($"tX_Treasure{spot.Word}Hint"), () => Icons.Get("treasure"),
            page => page.Finds(itemData.TreasureIn(spot.Water), _ => Hours([]))) { Subject = spot.Water },
    ]);

    /// <summary>
    /// An empty list means no limit and is shown as dayPart.any; treasures rely on this by passing
    /// an empty list.
    /// </summary>
    public static string Hours(dayPart[] parts) =>
        string.Join(", ", parts.DefaultIfEmpty(dayPart.any).Select(TextDisplayHelper.ShowTimeName));

    protected override void onRewardedButtonClicked(HintEntry entry)
    {
        // With the offlineOnly profile the ad does not start here: its start is handed to the
        // popup as a callback.
        if (GameData.currentAdProfile == adProfileEnum.offlineOnly) Add(new watchAdRiskyPopup(_gamebase, () => watchRewardedAd(entry)));
        else watchRewardedAd(entry);
    }
}
