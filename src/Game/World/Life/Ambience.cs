/*
 * Fills a scene with small life by adding entities whose components then run by themselves. Fill
 * reads the lines of a SceneFile and hangs fireflies, leaves, birds and critters under one entity
 * named life. AddAnimal and AddSmoke each serve a single line and hang the result under the parent
 * they are given. Critters near flowers and the swarms of Bugs both go through LetFly, which picks
 * their way of flying.
 */
namespace CoreGame;

/// <summary>The small life of a place: animals, butterflies, leaves, birds, smoke and fireflies.</summary>
public static class Ambience
{
    private static readonly string[] trees =
    [
        "plants/mango", "plants/banyan", "plants/rambutan", "plants/jackfruit",
        "plants/flamboyant", "plants/frangipani", "plants/tamarind",
    ];

    public static void Fill(Scene scene, SceneFile file)
    {
        var life = scene.Add("life");
        foreach (var line in SceneLine.All(file.Light))
            if (line.Piece == "fireflies" && line.Numbers is [var left, var bottom, var right, var top])
                scene.Add("fireflies", parent: life).Add(new Fireflies(new(left, bottom, right, top)));
        // Fireflies come before this check, so a room can have them; what follows is for the open
        // air.
        if (file.IsRoom) return;
        if (file.Kind is "town" or "public" && scene.Name == file.Name) scene.Reach("/Script").Add(new pedestriansManager(file));
        var plants = SceneLine.All(file.Grow.Concat(file.Put)).Where(l => l.Numbers.Length >= 2).ToArray();
        // Reads the numbers as x, y pairs and drops a last one without a partner, so 1, 2, 5, 3, 9
        // gives (1, 2) and (5, 3), each raised by up.
        Vector2[] Places(Func<string, bool> wanted, float up) => [.. plants.Where(l => wanted(l.Piece))
            .SelectMany(l => l.Numbers.Chunk(2).Where(at => at.Length == 2).Select(at => new Vector2(at[0], at[1] + up)))];
        if (Places(trees.Contains, 2.4f) is { Length: > 0 } crowns) scene.Add("leaves", parent: life).Add(new Leaves(crowns));
        scene.Add("birds", parent: life).Add(new Birds());
        // The number of critters grows with the flower places up to seven: 2 places give 1, 6 give
        // 3, and 18 or more give 7. Several may draw the same flower.
        if (Places(piece => piece.Contains("flower") || piece.Contains("hibiscus"), 0) is { Length: > 0 } flowers)
            for (var i = 0; i < Math.Min(7, flowers.Length / 3 + 1); i++)
                AddCritter(scene, life, flowers[App.Random.Next(flowers.Length)]);
    }

    public static void AddAnimal(Scene scene, SceneLine line, Entity parent)
    {
        var kind = line.Piece["animals/".Length..];
        var up = line.Number("up");
        var home = new Vector2(line.Numbers[0], line.Numbers[1] + up);
        var animal = scene.Add(kind, parent: parent);
        animal.WorldPosition = home;
        var facing = line.Has("flip") ? Direction.right : Direction.left;
        var figure = animal.Add(new PersonFigure(kind == "cat" ? "cat01/street" : kind, facing));
        // The lift spans from the raised home down to z: with y 2, up 0.5 and no z it is 2.5 -
        // 1.99 = 0.51.
        figure.Lift = up == 0 ? 0 : home.Y - line.Number("z", line.Numbers[1] - 0.01f);
        // An animal on a bench or a wall sits still
        if (up > 0) return;
        var walker = animal.Add(new Walker { Speed = kind == "cat" ? 1.1f : 0.7f });
        animal.Add(new Feet(walker, figure));
        animal.Add(new Animal(walker, home, kind == "cat" ? 3 : 1.2f));
    }

    /// <summary>Adds smoke to a piece that has some, such as a chimney, a grill or a pot.</summary>
    public static void AddSmoke(Scene scene, SceneLine line, Entity parent)
    {
        if (!PieceLibrary.Has(line.Piece) || PieceLibrary.Find(line.Piece).Smoke is not { } from) return;
        var k = line.Number("k", 1);
        var smoke = scene.Add("smoke", parent: parent);
        smoke.WorldPosition = new Vector2(line.Numbers[0], line.Numbers[1]) + new Vector2(line.Has("flip") ? -from.X : from.X, from.Y) * k;
        smoke.Add(new Smoke(k));
    }

    /// <summary>Lets an entity fly about as a "butterfly" or a "dragonfly".</summary>
    public static void LetFly(Entity critter, string kind)
    {
        // Place the entity before this call, because Critter.Created takes its position as the
        // centre of the flight.
        var figure = critter.Add(new PersonFigure(kind));
        critter.Add<Critter>(kind == "dragonfly" ? new Dragonfly(figure, radius: 2) : new Butterfly(figure, radius: 1.6f));
    }

    private static void AddCritter(Scene scene, Entity parent, Vector2 flower)
    {
        var kind = App.Random.Next(4) == 0 ? "dragonfly" : "butterfly";
        LetFly(scene.Add(kind, flower + new Vector2(0, 0.8f), parent: parent), kind);
    }
}
