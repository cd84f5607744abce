/*
 * Turns a resident's current friendship level into a conversation with rewards attached.
 * startConversation picks a present by level, merges it with any additional reward, then chooses
 * the words. Without a present nobody speaks: leftover rewards open the rewards popup directly,
 * and with no rewards nothing happens.
 */
namespace CoreGame;

/// <summary>What a resident says and gives when the friendship reaches a new level: a present and coupons.</summary>
public sealed class RelationshipIncreasePacket(NPCData resident, multipleRewardPacket? additionalReward = null)
{
    public NPCData _npcdata = resident;
    /// <summary>Rewards that the talk would have brought anyway; they are given together with the present.</summary>
    public multipleRewardPacket? additionalReward = additionalReward;

    /// <summary>
    /// Text is the last part of a text key, so "crush" leads to tX_relationshipIncrease_crush.
    /// </summary>
    private sealed record Present(string Text, expressionOption Expression, ItemEnum Item, int Coupons);

    public void startConversation(IStage stage)
    {
        var present = Choose(DrawVegetable());
        var rewards = new List<QuestReward>();
        if (present is { Item: not ItemEnum.none }) rewards.Add(new(0, (int)present.Item, 0));
        // Coupons get an entry of their own with -1 in the item's place, so a present without an
        // item still brings them.
        if (present != null) rewards.Add(new(0, -1, present.Coupons));
        rewards.AddRange(additionalReward?.rewards ?? []);
        var packet = new multipleRewardPacket(rewards);

        if (present != null)
        {
            var (texts, speakers, expressions) = Talk.Of([WordsWith(present)]);
            stage.startConversation(texts, speakers, expressions, "Anonim", packet);
        }
        else if (rewards.Count > 0) stage.InstantiatePopup(popupName.multipleRewards, packet);
    }

    private bool IsSweetheart => DataLoader.isBachelorette(_npcdata) && (GameData.MARRIED < 1 || StoryFacts.IsWife(_npcdata.alias));

    private Dialogue WordsWith(Present present)
    {
        var level = _npcdata.relationshipLevel;
        // Written words win over the general text. At level 4 a sweetheart tries only "4", while
        // others try "friend4" first.
        return (IsSweetheart ? null : _npcdata.hearts.GetValueOrDefault($"friend{level}")) ?? _npcdata.hearts.GetValueOrDefault($"{level}")
            ?? Dialogue.Of(_npcdata.alias.ToPortrait(), TextLibrary.showText("tX_relationshipIncrease_" + present.Text), present.Expression);
    }

    /// <summary>
    /// The guarded cases must stand before the plain ones of the same level. At level 4 a
    /// sweetheart brings the vegetable, anybody else a friendship token; at level 6 only the wife
    /// brings something, 16 coupons without an item.
    /// </summary>
    private Present? Choose(ItemEnum vegetable)
    {
        var (isWife, isSweetheart) = (StoryFacts.IsWife(_npcdata.alias), IsSweetheart);
        return _npcdata.relationshipLevel switch
        {
            1 => new("friend", expressionOption.Happy, vegetable, 3),
            2 => new("goodfriend", expressionOption.Happy, vegetable, 5),
            3 => new("bestfriend", expressionOption.Happy, vegetable, 8),
            4 when isSweetheart => new("crush", expressionOption.Shy, vegetable, 10),
            4 => new("trusted", expressionOption.Happy, ItemEnum.friendshipToken, 10),
            5 when isSweetheart => new("heartthrob", expressionOption.Shy, vegetable, 12),
            5 => new("mostTrusted", expressionOption.Sad, ItemEnum.GoldenFriendshipToken, 10),
            6 when isWife => new("wife6Hearts", expressionOption.Shy, ItemEnum.none, 16),
            7 when isWife => new("wife7Hearts", expressionOption.Shy, ItemEnum.none, 20),
            _ => null,
        };
    }

    private static ItemEnum DrawVegetable() =>
        (ItemEnum)itemLibrary.GetRandomItem(GameData.LUCK, GameData.MAX_STAT_LEVEL, itemData.vegetableProbNgidam, true, true);
}
