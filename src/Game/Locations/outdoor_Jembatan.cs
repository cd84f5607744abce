/*
 * Finishes the base class's day part work, then swaps the broken bridge and its build sign for the
 * repaired one by BRIDGE_HAS_FIXED, and closes the guidance quest that ErrandDone picks.
 */
namespace CoreGame.Locations;

/// <summary>The road to Brandon's parents ends at a broken bridge, until the player mends it.</summary>
public sealed class outdoor_Jembatan : Roadside
{
    protected override void daytimeScript()
    {
        base.daytimeScript();
        Show("jembatanRusak", !GameData.BRIDGE_HAS_FIXED);
        Show("buildIndicator", !GameData.BRIDGE_HAS_FIXED);
        Show("repairedBridge", GameData.BRIDGE_HAS_FIXED);
        if (ErrandDone is { } errand && QuestManager.GetGuidanceQuest(errand) is { } quest) QuestManager.finishGuidanceQuest(quest);
    }

    /// <summary>
    /// Null leaves the quests alone. Steps [1, 1, 1, 1, 0] with the cutscene unseen and the bridge
    /// broken give GoToBrandonParent.
    /// </summary>
    private static GuidanceQuestType? ErrandDone =>
        (GameData.BRANDON_ARRESTED_EVENT, Seen(cutsceneTitleEnum.BrandonArrested5), GameData.BRIDGE_HAS_FIXED) switch
        {
            ([_, _, _, 1, 0, ..], false, false) => GuidanceQuestType.GoToBrandonParent,
            ([_, _, _, _, 1, 0, ..], true, true) => GuidanceQuestType.FixBrokenBridge,
            _ => null,
        };
}
