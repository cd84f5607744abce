namespace CoreGame;

/// <summary>Red for love, blue for friendship, pale for what is still to be won.</summary>
public sealed class Hearts : Row
{
    public Hearts(IEnumerable<heartColor> hearts, float width) : base(4)
    {
        Name = "hearts";
        foreach (var heart in hearts) Add(new Image(PictureOf(heart)) { Name = $"{heart} heart", Size = new(width) });
        Arrange();
    }

    /// <summary>All that a resident has and can get.</summary>
    public static IEnumerable<heartColor> Of(NPCData resident) =>
        from place in Enumerable.Range(0,
            TownRoster.IsWife(resident.alias) ? GameData.maxWifeRelationshipLevel : GameData.maxRelationshipLevel)
        let heart = NPCDataLibrary.setNPCHeartVisibilityAndColor(resident, place)
        where heart.isVisible
        select heart.color;

    private static Picture PictureOf(heartColor heart) => heart switch
    {
        heartColor.red => Icons.Get("heart"),
        heartColor.blue => Picture.Load("art/ui/heart.svg", PieceLibrary.Swap("rose>indigo")),
        _ => Icons.Get("heart-empty"),
    };
}
