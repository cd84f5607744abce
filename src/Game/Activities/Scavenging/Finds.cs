namespace CoreGame;

/// <summary>Finds things in the rubbish of a scene. They depend on the player's luck and his glove.</summary>
public sealed class Finds(string scene)
{
    private const int WideGlove = 1, LuckyGlove = 2;
    /// <summary>The chance in percent to find the grass for a quest. It is high, because ten bundles are needed within one
    /// holiday.</summary>
    private const float GrassAtTheLake = 60;

    /// <summary>Things that somebody has lost and needs for a second date: the owner, the partner and the scene.</summary>
    private static readonly (NPCAlias Owner, NPCAlias Date, sceneName Scene)[] lostThings =
    [
        (NPCAlias.MpokLela, NPCAlias.Isma, sceneName.area02), (NPCAlias.BuNoer, NPCAlias.Tasya, sceneName.area05),
        (NPCAlias.Indah, NPCAlias.Indah, sceneName.area02),
    ];

    /// <summary>Finds one to three things. This wears a special glove.</summary>
    public List<InventoryItemBase> generateItem()
    {
        if (GameData.gloveData.ElementAtOrDefault(GameData.currentGlove) < 1) GameData.currentGlove = 0;
        var (draws, luck) = GameData.currentGlove switch
        {
            WideGlove => (3, 0),
            LuckyGlove => (App.Random.NextDouble() > 0.5 ? 2 : 1, GameData.LUCK),
            _ => (1, GameData.LUCK),
        };
        ToolKind.Of((int)AbilityId.scavengingGlove)!.Wear();
        List<int> found = [];
        for (var i = 0; i < draws; i++) found.Add(OrWanted(generateItemIndex(luck), found));
        return [.. found.Select(item => itemLibrary.instance.ReferenceItemList[item])];
    }

    public int generateItemIndex(int luck) =>
        itemLibrary.GetRandomItem(luck, GameData.MAX_STAT_LEVEL, itemData.FindsIn(scene), ignoreRarity: false, ignoreLevel: false);

    /// <summary>The item that was found, or now and then one that somebody has asked for.</summary>
    private int OrWanted(int item, List<int> found)
    {
        foreach (var quest in QuestManager.takenSecondDateQuest)
        foreach (var (owner, date, place) in lostThings)
            if (quest.owner == (int)owner && quest.linkName == $"{date}" && scene == $"{place}"
                && itemLibrary.ReplaceSecondDateQuestItem(-1, date, owner, 25) is >= 0 and var wanted)
                return found.Contains(wanted) ? item : wanted;
        return scene == nameof(sceneName.area06)
            ? itemLibrary.ReplaceByCommonQuestItem(item, CommonQuestType.IdulAdha2025Quest6, GrassAtTheLake)
            : item;
    }
}
