/*
 * Shows the tabs for a married player, or an empty page when there is no marriage or no data for
 * the wife. Start finds the wife once and hands her to the builders of the first two tabs, while
 * the third builds a grid of skill cards.
 */
namespace CoreGame;

/// <summary>The pages about the wife, the child and the wife's skills.</summary>
[Popup(popupName.hapePregnancy)]
public sealed class wifeChildMenu() : hapeMenuBase(new(TextLibrary.showText("tX_istriAnak")))
{
    public override void Start()
    {
        base.Start();
        if (GameData.MARRIED < 1 || NPCDataLibrary.getCharacterFromIndex(GameData.WIFE_ID) is not { } wife)
        {
            frame.Page.Add(new EmptyPage("app-family", "tX_noWifeYet", "tX_noWifeYetHint"));
            return;
        }
        frame.Page.Add(new PhoneTabs(frame.Page.Size,
            ("heart", "tX_wife", size => FamilyPage.OfWife(wife, size)),
            ("app-family", "tX_child", size => FamilyPage.OfChild(wife, size)),
            ("star", "tX_wifeSkills", showWifeAbilities)));
    }

    /// <summary>
    /// Building this page also changes the game's state: a skill at level 3 without experience gets
    /// xpRequired[2] + 1. The order of Skill.WifeCourses must match that of WIFE_SKILL_XP, as one
    /// index serves both. The review comes after this, so that it sees the filled values.
    /// </summary>
    private static PageGrid showWifeAbilities(Vector2 size)
    {
        // Some skills were given without experience points, so add those that their level needs
        foreach (var (i, skill) in Skill.WifeCourses.Index())
            if (skill is { Level: > 0, Experience: 0 }) GameData.WIFE_SKILL_XP[i] = GameData.xpRequired[skill.Level - 1] + 1;
        DataLoader.ReviewExperience();
        Log.Info($"WIFE_SKILL_XP: {debugHelper.displayArray(GameData.WIFE_SKILL_XP)}");
        // Two columns have one gap of 12 between them, and four rows have three, which makes 36.
        var cell = new Vector2((size.X - 12) / 2, (size.Y - 36) / 4);
        var grid = new PageGrid(2, 4, cell);
        foreach (var skill in Skill.WifeCourses) grid.Add(new SkillCard(skill, cell));
        return grid;
    }
}
