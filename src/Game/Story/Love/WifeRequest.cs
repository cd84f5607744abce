/*
 * Tells the player how his request to the wife turned out. HUSBAND_REQUEST holds the number of a
 * wifeSkillType, or -1 for none, and HUSBAND_REQUEST_TODAY holds the result back while it is set.
 * HandOver fetches the item, then giveSomething picks her words and face by it, and Say queues the
 * talk.
 */
namespace CoreGame;

/// <summary>What the wife cooks, writes or makes because the player has asked for it.</summary>
public static class WifeRequest
{
    internal static readonly Dictionary<wifeSkillType, string> Skills = new()
    {
        [wifeSkillType.culinary] = "tX_requestToWifeCulinary",
        [wifeSkillType.literatur] = "tX_requestToWifeLiteratur",
        [wifeSkillType.artCraft] = "tX_requestToWifeCraft",
    };

    /// <summary>
    /// Not the opposite of HandOver: with a request made today, both give false.
    /// </summary>
    public static bool CanAsk => GameData.HUSBAND_REQUEST == -1 && !GameData.HUSBAND_REQUEST_TODAY;

    /// <summary>True when she has finished what she was asked for, and shows it.</summary>
    public static bool HandOver()
    {
        if (GameData.HUSBAND_REQUEST == -1 || GameData.HUSBAND_REQUEST_TODAY) return false;
        // Must be stored before giveSomething runs, which looks for this item among the failures
        // of the skill.
        GameData.HUSBAND_REQUEST_RESULT = itemLibrary.getHusbandRequestItem(GameData.HUSBAND_REQUEST);
        giveSomething((wifeSkillType)GameData.HUSBAND_REQUEST);
        return true;
    }

    private static void giveSomething(wifeSkillType skill)
    {
        if (!itemData.husbandRequestZonk.TryGetValue(skill, out var failures)) return;
        var (text, face) = failures.Contains((ItemEnum)GameData.HUSBAND_REQUEST_RESULT)
            ? ("tX_Husband_Request_Failed", expressionOption.Sad)
            : ("tX_Husband_Request_Success", expressionOption.Happy);
        Say(text, skill, face, NPCOptionButtonFunctionsEnum.takeSomething);
    }

    internal static void Say(string textKey, wifeSkillType skill, expressionOption face, object? followUp)
    {
        var words = TextLibrary.showText(textKey, TextLibrary.showText(Skills[skill]).ToLowerInvariant());
        var line = new Dialogue { portrait = GameData.Wife.ToPortrait(), expression = face, TextByLanguage = [words] };
        PopUpManager.queuePopup(ConversationPacket.Of([line], followUp), runImmediately: true);
    }
}
