namespace CoreGame;

/// The player asks his wife to cook, to write or to make something. She hands it over on another day.
[Popup(popupName.husbandRequestPopup)]
public sealed class requestToWifePopup() : CounterMenu(
    TextLibrary.showText("tX_requestToWifeOption"), TextLibrary.showText("tX_requestToWifeQuestion"))
{
    private static readonly Dictionary<wifeSkillType, string> wifeSkillTypeText = new()
    {
        [wifeSkillType.culinary] = "tX_requestToWifeCulinary",
        [wifeSkillType.literatur] = "tX_requestToWifeLiteratur",
        [wifeSkillType.artCraft] = "tX_requestToWifeCraft",
    };

    public static bool CanAsk => GameData.HUSBAND_REQUEST == -1 && !GameData.HUSBAND_REQUEST_TODAY;

    protected override string Keeper => NPCPortraitLibrary.LookOf(nameof(portraitOption.Wife));

    public override void Start()
    {
        base.Start();
        if (!CanAsk)
        {
            closeMenu();
            return;
        }
        foreach (var (skill, text) in wifeSkillTypeText)
        {
            var example = itemLibrary.instance.ReferenceItemList[(int)itemData.husbandRequestHighSkill[skill][0]];
            var (level, highest) = (GameData.WIFE_SKILL[(int)skill], GameData.WIFE_COURSE_MAX_LEVEL[(int)skill]);
            Offer(Icons.Item(example), TextLibrary.showText(text), () => createSomething(skill))
                .Show(TextLibrary.showText("tX_levelOf", $"{level}", $"{highest}"));
        }
    }

    /// True when she has finished what she was asked for, and shows it.
    public static bool HandOver()
    {
        if (GameData.HUSBAND_REQUEST == -1 || GameData.HUSBAND_REQUEST_TODAY) return false;
        GameData.HUSBAND_REQUEST_RESULT = itemLibrary.getHusbandRequestItem(GameData.HUSBAND_REQUEST);
        giveSomething((wifeSkillType)GameData.HUSBAND_REQUEST);
        return true;
    }

    private void createSomething(wifeSkillType skill) => _popupmanager.BeforeQueue(() =>
    {
        closeMenu();
        (GameData.HUSBAND_REQUEST, GameData.HUSBAND_REQUEST_TODAY, GameData.HUSBAND_REQUEST_RESULT) = ((int)skill, true, -1);
        if (GameData.WIFE_SKILL[(int)skill] < 1) Say("tX_Husband_Request_noSkill", skill, expressionOption.Shocked, null);
        else Say("tX_Husband_Request_withSkill", skill, expressionOption.Happy, null);
    });

    private static void giveSomething(wifeSkillType skill)
    {
        if (!itemData.husbandRequestZonk.TryGetValue(skill, out var failures)) return;
        var (text, face) = failures.Contains((ItemEnum)GameData.HUSBAND_REQUEST_RESULT)
            ? ("tX_Husband_Request_Failed", expressionOption.Sad)
            : ("tX_Husband_Request_Success", expressionOption.Happy);
        Say(text, skill, face, NPCOptionButtonFunctionsEnum.takeSomething);
    }

    private static void Say(string textKey, wifeSkillType skill, expressionOption face, object? followUp)
    {
        var words = TextLibrary.showText(textKey, TextLibrary.showText(wifeSkillTypeText[skill]).ToLowerInvariant());
        var line = new Dialogue { portrait = ((NPCAlias)GameData.WIFE_ID).ToPortrait(), expression = face, TextByLanguage = [words] };
        PopUpManager.queuePopup(ConversationPacket.Of([line], followUp), runImmediately: true);
    }
}
