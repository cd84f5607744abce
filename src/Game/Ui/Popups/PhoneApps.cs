namespace CoreGame;

/// The popups that are pages of the phone, by their names.
public static class PhoneApps
{
    private static readonly HashSet<string> electronic =
    [
        "hapeCall", "hapeGojek", "hapeGallery", "hapeMap", "hapeCalendar", "hapeOptions", "hapePregnancy", "hapeCostume",
        "hapeTirovaners", "hapePlayerStatus", "smsQuest", "hapeHint", "dailyRewards",
        "searchItemHintPopup", "craftingHint", "fishingHint", "giftingHint", "scavengingHint", "warungHint", "catItemHint",
    ];

    /// From these the way back leads to the phone's first page.
    public static bool Has(string popup) => electronic.Contains(popup) || popup is "claimToken" or "referralPopup";

    public static bool SoundsElectronic(string popup) => electronic.Contains(popup) || popup == "hapeMain";
}
