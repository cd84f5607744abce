/*
 * Puts probes at the belt and the face of the people in each walkable outdoor scene and lets the
 * drawing itself tell whether something covers them. A probe counts how often it is drawn, and
 * more than once in a single picture means that it stands behind something. Faults are gathered
 * over all the scenes and reported together at the end.
 */
using System.Numerics;
using CoreGame;
using Tirovan.Engine;

namespace Tirovan.Tests;

/// <summary>In the open air people stand where their faces can be seen.</summary>
public class InPlainViewTests : SceneTest
{
    /// <summary>
    /// Heights above the ground at which the two probes of a person sit.
    /// </summary>
    private const float Belt = 0.6f, Face = 1.25f;

    [Fact]
    public void Nobody_stands_behind_a_house_or_a_tree()
    {
        var faults = new List<string>();
        foreach (var place in SceneFile.Names.Select(SceneFile.Load).Where(file => file is { Walk: true, IsRoom: false }))
        {
            // Schedules name the same spot again and again, and one person for each spot is
            // enough.
            var people = PeopleOf(place.Name).DistinctBy(person => person.At).ToArray();
            if (people.Length == 0) continue;
            Open(place.Name);
            var scene = App.Scenes.Current!;
            var parts = people.SelectMany(person => new[] { Belt, Face }
                .Select(height => scene.Add(person.Name, person.At).Add(new BodyPart(height)))).ToArray();
            foreach (var one in parts)
            {
                (scene.Camera.Target, scene.Camera.Position) = (one.Entity, one.Position);
                scene.Camera.Jump();
                // The count goes on from picture to picture, so only the difference over this one
                // tells anything.
                var before = one.Drawn;
                Host.Draw();
                // What can be made out behind a house is drawn a second time
                if (one.Drawn - before > 1) faults.Add($"{place.Name}: {one.Entity.Name} at {one.Position}");
            }
        }
        Faults.None(faults);
    }

    /// <summary>
    /// Joins the weekly schedules with the extra people of the place. A place without extra people
    /// adds an empty list.
    /// </summary>
    private static IEnumerable<(string Name, Vector2 At)> PeopleOf(string place) =>
    [
        .. from week in NPCScheduleLibrary.ReferenceNPCLocationList
           from entry in week.schedule
           where entry.scene.ToString() == place
           select ($"{week.alias}", entry.GetLocation()),
        .. ResourceLibrary.instance.ListExtraNPC.GetValueOrDefault(place, []).Select(extra => (extra.name, extra.tileLocation)),
    ];

    private sealed class BodyPart(float height) : Visual
    {
        public int Drawn { get; private set; }
        public override Rect Bounds => Rect.Around(Position + new Vector2(0, height), new(0.2f));
        /// <summary>
        /// Without this the probe would not be drawn again behind a house, and no fault could be
        /// found.
        /// </summary>
        public override void Created() => ShowsThrough = true;
        public override void Draw(Painter painter) => Drawn++;
    }
}
