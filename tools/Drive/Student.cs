/*
 * Masters the four courses and buys the toga once, then goes through the same ceremony for the
 * player and for the wife. Each round ends at home, so the campus has to be entered anew for the
 * second.
 */
using CoreGame;

namespace Tirovan.Tools;

/// <summary>Earns two diplomas, one for the player and one for his wife, who comes along to the campus.</summary>
public sealed class Student(Player player, Habits he)
{
    private static readonly skillType[] courses = [skillType.farming, skillType.construction, skillType.culinary, skillType.literatur];
    private readonly Visits visits = new(player, he);

    public void Graduate()
    {
        foreach (var course in courses) Shortcuts.Master(course);
        visits.Enter(nameof(sceneName.inside_distro), _ => true);
        new Wardrobe(player, he).Buy(costume.Toga);
        foreach (var (place, whose) in ((string[])["tX_player", "tX_wife"]).Index())
        {
            visits.Enter(nameof(sceneName.inside_kampus), part => part < dayPart.night);
            he.Visit(popupName.collegeTraining);
            he.Press(TextLibrary.showText(whose));
            he.Press(TextLibrary.showText("tX_graduation"));
            he.Press("yes");
            he.ReadOn();
            he.Use("/portals/to home");
            he.ReadOn(() => player.IsFreeIn(gameBase.HomeScene));
            // The order of the two names matters, because place 0 or 1 is also the index of the
            // diploma that is checked.
            he.Expect(GameData.GRADUATION_COMPLETE[place] == 1, "a diploma");
        }
    }
}
