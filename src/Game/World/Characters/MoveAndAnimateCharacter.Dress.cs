namespace CoreGame;

/// <summary>Clothes and vehicles.</summary>
public sealed partial class MoveAndAnimateCharacter
{
    /// <summary>What the player has on. For Eid the neighbours lend him new clothes, unless he wears festive ones of his own.</summary>
    public static costume Worn
    {
        get
        {
            var own = (costume)GameData.CURRENT_COSTUME;
            var isFestive = own is costume.Batik or costume.Sunda or costume.KokoHitam or costume.KokoUngu;
            return !isFestive && StoryFacts.IsEid(App.Scenes.Current?.Name ?? "") ? costume.KokoPutih : own;
        }
    }

    /// <summary>Dresses the player, or puts him on his vehicle where one can ride.</summary>
    public void ChangeCostume(bool noVehicle = false, int overrideCostumeIndex = -1)
    {
        if (Entity.Name is not ("player" or "playerCutscene") || gameBase.instance is not { } scene) return;
        var isTrying = scene.GetSceneName() == nameof(sceneName.inside_distro) && GameData.CURRENT_COSTUME_ONTRY != -1;
        if (isTrying) setDirection(Direction.front);
        var worn = isTrying ? GameData.CURRENT_COSTUME_ONTRY : (int)Worn;
        figure.Look = LookOf(overrideCostumeIndex >= 0 ? overrideCostumeIndex : worn);

        var vehicle = noVehicle || !GameData.usingVehicle || scene.isIndoor || scene.isInGarden() || scene.isInSpecialScene()
            ? null
            : Array.Find(vehicleLibrary.VehicleList,
                v => v.AbilityID == GameData.currentVehicle && GameData.ABILITIES_DATA[v.AbilityID] > 0);
        (figure.Pose, figure.Rides) = (vehicle?.vehicleObject[0] ?? "", vehicle != null);
        speedMultiplier = vehicle?.speedMultiplier ?? 1;
        foreach (var follower in scene.Scene.All<FamilyFollower>()) follower.KeepUp(speedMultiplier);
    }

    /// <summary>Changes the wife's clothes, also in the open scene if she is there.</summary>
    public static void DressWife(int costumeIndex)
    {
        GameData.CURRENTWIVECOSTUME = costumeIndex;
        if (WifeCostumeLibrary.instance.ReferenceWifeCostumeList.ElementAtOrDefault(costumeIndex) is { } costume)
            App.Scenes.Current?.Find($"/characters/{GameData.Wife}")
                ?.Get<MoveAndAnimateCharacter>()?.ChangeWifeCostume(costume);
    }

    /// <summary>Changes the wife's figure and portrait.</summary>
    public void ChangeWifeCostume(wifeCostume costume)
    {
        NPCPortraitLibrary.ReprepareAsset();
        figure.Look = costume.costumeAnimator;
    }

    public static string LookOf(int costume) =>
        CostumeLibrary.instance.ReferenceCostumeList.ElementAtOrDefault(costume)?.costumeGraphic ?? "player";
}
