using static CoreGame.BigEventTypeName;

namespace CoreGame;

/// Says that a feast is on, and in which part of the town. Holidays follow the real date, so nothing else in the player's week would.
public sealed class FeastBanner : HouseBanner
{
    private static readonly Invitation[] all =
    [
        new(EidFitr, timeTool.isOnEidFitr, "IdulFitriScene", "area03", "outdoor/street/eid-drum", "leaf"),
        new(EidAdha, timeTool.isOnEidAdha, "IdulAdhaScene", "area03", "items/sate", "leaf"),
        new(Christmas, timeTool.isOnXMas, "NatalScene", "area05", "items/fruitCake", "rose"),
        new(Valentine, timeTool.isOnValentine, "ValentinScene", "area05", "items/Cokelat", "rose"),
        new(IndependenceDay, timeTool.isOnIndependenceDay, "minigame_BalapKarung", "area02", "outdoor/street/independence-gate", "clay"),
    ];

    private FeastBanner(Invitation feast)
        : base(feast.Thing, $"DSN_{feast.Name}", "tX_feastBanner", feast.Family, place: TextDisplayHelper.DisplaySceneName(feast.Town)) { }

    public static IEnumerable<FeastBanner> All => all.Select(feast => new FeastBanner(feast));

    /// For a feast that the player has not kept yet.
    public static FeastBanner? Waiting => Array.Find(all, feast => feast.Waits) is { } one ? new(one) : null;

    private sealed record Invitation(BigEventTypeName Holiday, Func<bool> IsOn, string Name, string Town, string Thing, string Family)
    {
        public bool Waits => IsOn() && !(Holiday == IndependenceDay ? GameData.PlayIndependenceGamesToday : Feast.IsKept(Holiday));
    }
}
