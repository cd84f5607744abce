/*
 * Compares the movements that pieces declare with the parts in their drawings, looks for movement
 * in the built scenes and reads a wall clock from the colours of the picture. The constructor
 * loads the content libraries first, because two of the tests use pieces and scenes without
 * opening a place.
 */
using System.Numerics;
using CoreGame;
using Tirovan.Engine;

namespace Tirovan.Tests;

public sealed class MovingPartTests : SceneTest
{
    public MovingPartTests() => Finish(ContentLibraries.LoadAll());

    /// <summary>
    /// The parts are called moves, moves2, moves3 and so on, and counting stops at the first one
    /// without ink. A gap in the numbers therefore shows up as too few parts.
    /// </summary>
    [Fact]
    public void Every_movement_has_its_part_of_the_drawing() => Faults.None(
        from name in PieceLibrary.Names
        let picture = PieceLibrary.Picture(name)
        let parts = Enumerable.Range(1, 9).TakeWhile(n => picture.Part(n == 1 ? "moves" : $"moves{n}").Inked.Width > 0).Count()
        where parts != PieceLibrary.Find(name).Moves.Length
        select $"{name}: {parts} parts, {PieceLibrary.Find(name).Moves.Length} movements");

    /// <summary>Apartments are left out, since the player furnishes them.</summary>
    [Fact]
    public void Something_moves_in_every_place()
    {
        var places = SceneFile.Names.Where(name => !name.StartsWith("inside_apartment", StringComparison.OrdinalIgnoreCase))
            .Select(SceneFile.Load).Where(file => file is { Walk: true, Kind: "town" or "village" or "home" or "shop" or "public" or "event" });
        // Building the scene is enough to find its moving parts, so none is opened or run.
        Faults.None(from place in places
            let scene = SceneBuilder.Build(place.Name)
            where !scene.All<MovingPart>().Any()
            select $"{place.Name}: nothing moves");
    }

    [Fact]
    public void Clocks_on_the_wall_tell_the_time_of_the_game()
    {
        Open("inside_bank");
        var scene = App.Scenes.Current!;
        var clock = scene.Find("/scenery")!.Get<Dressing>()!.Stills.Single(still => still.Name == "decor/clock-round");
        // The hub of the hands lies above the clock's own position, by a distance that grows with
        // its scale.
        var hub = clock.Position + new Vector2(0, 2.46f * clock.Scale);
        (scene.Camera.Target, scene.Camera.Bounds, scene.Camera.Position, scene.Camera.Zoom) = (null, null, hub, 8);
        // At 9 the hour hand points left and at 15 right. The minute hand stands upright at the
        // full hour and touches neither sample.
        Assert.Equal((true, false), HandsAt(9));
        Assert.Equal((false, true), HandsAt(15));

        (bool Left, bool Right) HandsAt(int hour)
        {
            GameData.currentTime = hour * 60;
            Host.Draw();
            return (IsDark(-0.07f), IsDark(0.07f));
        }

        // The hands are dark on a light face, and the green channel tells the two apart.
        bool IsDark(float x) => Host.ColorAt(hub + new Vector2(x, 0)).G < 120;
    }
}
