using CoreGame.Locations;

namespace CoreGame;

/// <summary>Makes the village of the investigation look as the real one does today, but without anything to scavenge.</summary>
public static class HO_Area01
{
    public static void checkArea(Scene scene)
    {
        var isEvictionDay = GameData.LANDLORD_EVENT_FIRSTDAY;
        var hasSigns = GameData.HasSeen(cutsceneTitleEnum.LandLordEvent) && !BaskorosArrest.AreHisDeedsVoid;
        (string, bool)[] groups =
        [
            ("showNormalObject", !hasSigns), ("showEnvictionObject", hasSigns), ("showEvictionEventObject", StoryFacts.IsEviction),
            ("storesNormalObject", !isEvictionDay), ("storesEnvictionObject", isEvictionDay), .. TownArea.LunarDecoration,
        ];
        foreach (var (group, shown) in groups) scene.Reach($"/groups/{group}").Active = shown;
        // The search has mounds of its own
        foreach (var spot in scene.First<SceneLayout>()!.File.Look().Rubbish.Keys.Append("gundukanBrankas"))
            scene.Reach($"/objects/{spot}").Active = false;
        scene.Reach("/petTreasureSpots").Active = false;
    }
}
