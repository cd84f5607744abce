/*
 * Records what the player asks of his wife. `Start` offers a card for each skill in
 * `WifeRequest.Skills`, and `createSomething` stores the choice in GameData and lets her answer.
 */
namespace CoreGame;

/// <summary>The player asks his wife to cook, to write or to make something. She hands it over on another day.</summary>
[Popup(popupName.husbandRequestPopup, NeedsWife = true)]
public sealed class requestToWifePopup() : CounterMenu(
    TextLibrary.showText("tX_requestToWifeOption"), TextLibrary.showText("tX_requestToWifeQuestion"))
{
    protected override string Keeper => NPCPortraitLibrary.LookOf(nameof(portraitOption.Wife));

    public override void Start()
    {
        base.Start();
        if (!WifeRequest.CanAsk)
        {
            closeMenu();
            return;
        }
        foreach (var (skill, text) in WifeRequest.Skills)
        {
            // The first thing in the skill's list serves as the picture of the card; an empty list
            // would throw here.
            var example = itemLibrary.Get(itemData.husbandRequestHighSkill[skill][0]);
            var (level, highest) = (GameData.WIFE_SKILL[(int)skill], GameData.WIFE_COURSE_MAX_LEVEL[(int)skill]);
            Offer(Icons.Item(example), TextLibrary.showText(text), () => createSomething(skill))
                .Show(TextLibrary.showText("tX_levelOf", $"{level}", $"{highest}"));
        }
    }

    private void createSomething(wifeSkillType skill)
    {
        closeMenu();
        (GameData.HUSBAND_REQUEST, GameData.HUSBAND_REQUEST_TODAY, GameData.HUSBAND_REQUEST_RESULT) = ((int)skill, true, -1);
        if (GameData.WIFE_SKILL[(int)skill] < 1) WifeRequest.Say("tX_Husband_Request_noSkill", skill, expressionOption.Shocked, null);
        else WifeRequest.Say("tX_Husband_Request_withSkill", skill, expressionOption.Happy, null);
    }
}
