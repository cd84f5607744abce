/*
 * Populates the menu's scene once the front strip is laid, because the people at the roadside need
 * that strip. Fill places three walkers, who get no link to the street, and then those who are
 * tied to it through StandsThere.
 */
using CoreGame;

namespace Mainmenu;

/// <summary>Who is out in the street behind the menu: the player with somebody from the town and a pet, and those they meet.</summary>
internal static class Strollers
{
    private const float Size = 1.5f, SizeAtRoadside = 1.15f, Pace = 1.5f;
    /// <summary>
    /// One is drawn at random per Fill. The alias's own name serves as the look, so renaming an
    /// alias changes which look is asked for.
    /// </summary>
    private static readonly NPCAlias[] friends =
        [NPCAlias.Nabila, NPCAlias.Isma, NPCAlias.Sarah, NPCAlias.Citra, NPCAlias.Jessica, NPCAlias.Tasya, NPCAlias.Indah, NPCAlias.Nissa];

    public static void Fill(Scene scene, PassingScenery street)
    {
        Walk(scene, "player", new(1, -4.86f), Size);
        Walk(scene, friends[App.Random.Next(friends.Length)].ToString(), new(2.5f, -4.74f), Size);
        Walk(scene, App.Random.Next(2) == 0 ? "cat01" : "dog01", new(-0.7f, -4.9f), Size);

        Meet(scene, street, "KakekSen", 5.3f, -3.86f, "sit");
        Meet(scene, street, "MpokLela", 16.3f, -3.95f, "wave");
        Meet(scene, street, "penjualKolak", 25.7f, -4, "");
        Meet(scene, street, "child/femaleSmall", 22.9f, -4.05f, "wave");
        Meet(scene, street, "PakTatang", 35, -4, "wave");
        Meet(scene, street, "child/maleSmall", 43.9f, -4, "cheer");
        Meet(scene, street, "cat02", 8.6f, -3.95f, "");
        Meet(scene, street, "chicken", 37.6f, -4, "");
    }

    private static void Walk(Scene scene, string look, Vector2 at, float size)
    {
        var figure = scene.Add(look, at).Add(new PersonFigure(look, Direction.right));
        (figure.IsWalking, figure.Speed, figure.Scale) = (true, Pace, size);
    }

    /// <summary>
    /// The x goes both to the entity and to StandsThere, so the two agree at the start. These
    /// figures stand higher than the walkers, about -4 against -4.8, and are smaller, 1.15 against
    /// 1.5, which makes them look farther away.
    /// </summary>
    private static void Meet(Scene scene, PassingScenery street, string look, float x, float y, string pose)
    {
        var somebody = scene.Add(look, new(x, y));
        somebody.Add(new PersonFigure(look) { Scale = SizeAtRoadside, Pose = pose });
        somebody.Add(new StandsThere(street, x));
    }
}
