namespace CoreGame;

/// <summary>A row of hearts: red for love, blue for friendship, pale for those that are still to be won.</summary>
public sealed class Hearts : Row
{
    public Hearts(IEnumerable<heartColor> hearts, float width) : base(4)
    {
        Name = "hearts";
        foreach (var heart in hearts) Add(new Image(PictureOf(heart)) { Name = $"{heart} heart", Size = new(width) });
        Arrange();
    }

    /// <summary>All hearts that a resident has and can get. The next one fills little by little, but a gap can be seen until it is won.</summary>
    public Hearts(NPCData resident, float width) : this(Of(resident), width)
    {
        if (Next(resident) is not var (reached, needed) || Children.Count <= resident.relationshipLevel) return;
        Children[resident.relationshipLevel].Add(new Image(PictureOf(NPCDataLibrary.ColorOfHearts(resident)))
        {
            Size = new(width), FillAmount = 0.75f * reached / needed,
        });
    }

    public static IEnumerable<heartColor> Of(NPCData resident) =>
        from place in Enumerable.Range(0,
            StoryFacts.IsWife(resident.alias) ? GameData.maxWifeRelationshipLevel : GameData.maxRelationshipLevel)
        let heart = NPCDataLibrary.setNPCHeartVisibilityAndColor(resident, place)
        where heart.isVisible
        select heart.color;

    /// <summary>The experience won for the next heart, and the experience that it needs; null when there is no next heart.</summary>
    public static (int Reached, int Needed)? Next(NPCData resident)
    {
        if (resident.relationshipXp >= DataLoader.findNPCXPlimit(resident)) return null;
        var level = resident.relationshipLevel;
        var floor = level < 1 ? 0 : GameData.m_requiredXP[level - 1];
        return (Math.Max(0, resident.relationshipXp - floor), GameData.m_requiredXP[level] - floor);
    }

    private static Picture PictureOf(heartColor heart) => heart switch
    {
        heartColor.red => Icons.Get("heart"),
        heartColor.blue => Picture.Load("art/ui/heart.svg", PieceLibrary.Swap("rose>indigo")),
        _ => Icons.Get("heart-empty"),
    };
}
