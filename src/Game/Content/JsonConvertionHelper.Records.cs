namespace CoreGame;

public static partial class JsonConvertionHelper
{
    public static ability? GetAbilityFromResource(string abilityName) => ResourceLibrary.instance.GetAbility(abilityName);

    public static wifeCostume[] GetWifeCostumesFromResource(string wifeName) =>
        Enum.TryParse<WifeAlias>(wifeName, out var wife) && wife != WifeAlias.none
            ? WifeCostumeLibrary.instance.CostumesOf(wife.ToResident())
            : [];

    /// <summary>Those who are no residents but may turn up in a scene.</summary>
    public static extraNPC[] GetExtraNPCfromResource(string sceneName) =>
        ResourceLibrary.instance.ListExtraNPC.GetValueOrDefault(sceneName, []);

    /// <summary>Extra lines by the folder of their scene or story and their own name.</summary>
    public static extraDialogue? GetExtraDialogesFromResource(string sceneName, string assetName) =>
        ExtraDialogueLibrary.instance.Find(sceneName, assetName);
}
