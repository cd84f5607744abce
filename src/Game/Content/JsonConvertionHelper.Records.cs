namespace CoreGame;

public static partial class JsonConvertionHelper
{
    public static ability? GetAbilityFromResource(string abilityName) => ResourceLibrary.instance.GetAbility(abilityName);

    public static wifeCostume[] GetWifeCostumesFromResource(string wifeName) =>
        Enum.TryParse<WifeAlias>(wifeName, out var wife) && wife != WifeAlias.none
            ? WifeCostumeLibrary.instance.CostumesOf(wife.ToResident())
            : [];

    /// <summary>People who appear in this scene but are not residents.</summary>
    public static extraNPC[] GetExtraNPCfromResource(string sceneName) =>
        ResourceLibrary.instance.ListExtraNPC.GetValueOrDefault(sceneName, []);

    /// <summary>Finds extra lines by the folder of their scene or story and by their own name; null when there are none.</summary>
    public static extraDialogue? GetExtraDialogesFromResource(string sceneName, string assetName) =>
        ExtraDialogueLibrary.instance.Find(sceneName, assetName);
}
