namespace CoreGame;

public static partial class JsonConvertionHelper
{
    public static ability? GetAbilityFromResource(string abilityName) => ResourceLibrary.instance.GetAbility(abilityName);

    public static wifeCostume[] GetWifeCostumesFromResource(string wifeName) =>
        Enum.TryParse<NPCAlias>(wifeName, out var wife) ? WifeCostumeLibrary.instance.CostumesOf(wife) : [];

    /// Extra lines by the folder of their scene or story and their own name.
    public static extraDialogue? GetExtraDialogesFromResource(string sceneName, string assetName) =>
        ExtraDialogueLibrary.instance.Find(sceneName, assetName);
}
