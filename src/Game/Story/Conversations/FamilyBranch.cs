namespace CoreGame;

/// <summary>Chooses the branch of a cutscene that fits the player's family.</summary>
internal static class FamilyBranch
{
    /// <summary>Null when the cutscene has no branch for this family.</summary>
    public static ActionChoice? Of(checker question) =>
        Enum.TryParse(Answer(question.condition), out checkerBranch branch) ? question.branches.GetValueOrDefault(branch) : null;

    private static string Answer(ConditionCheckEnum condition) => condition switch
    {
        ConditionCheckEnum.wifeExist => GameData.MARRIED == 1 ? "hasWifeTrue" : "hasWifeFalse",
        ConditionCheckEnum.wifeIDValue => $"wife{Partner()}",
        ConditionCheckEnum.ChildExist => GameData.WIFE_HASBABY ? "hasChildTrue" : "hasChildFalse",
        _ => Child(),
    };

    /// <summary>The wife, or one of the two girls who meet when the player has dated both.</summary>
    private static NPCAlias Partner()
    {
        var cutscene = CutsceneManager.instance?.Playing ?? "";
        if (!cutscene.Contains("SecondDateCheating", StringComparison.Ordinal)) return GameData.Wife;
        var second = cutscene.Contains("SecondDateCheating_1", StringComparison.Ordinal) ? 1 : 0;
        return ((WifeAlias)GameData.currentSpawnSecondDateNPC.Keys.ElementAtOrDefault(second)).ToResident();
    }

    private static string Child()
    {
        if (NPCDataLibrary.getChildData() is not { } child) return "";
        var gender = child.gender == genderEnum.male ? "Male" : "Female";
        return $"child{gender}{(GameData.Wife == NPCAlias.Asih ? "Tuyul" : "")}{child.growth}";
    }
}
