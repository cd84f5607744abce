/*
 * Replays the moves of every cutscene tied to a scene on the ground of its furnished scene, and
 * lists the places where a character cannot stand or to which it cannot walk. Cutscenes are
 * grouped by place, so that a scene is loaded and dressed once for the whole group. FaultsOf picks
 * the best state of the place and Rehearse follows the characters through it, fed by Moves, which
 * turns a step into a character, a spot and whether it is walked to. The theory sets one block in
 * the way to prove that both kinds of fault are noticed.
 */
using System.Numerics;
using CoreGame;
using Tirovan.Engine;

namespace Tirovan.Tests;

/// <summary>Furnishing a room must not break a scene that plays in it.</summary>
public sealed class StagingTests : ContentTest
{
    /// <summary>
    /// The largest gap, in scene units, at which a spot still counts as the wanted one, for
    /// standing there and for the end of a path alike.
    /// </summary>
    private const float Tolerance = 0.5f;

    /// <summary>
    /// Without a room name the key would be "area01+", so the plus is cut off and "area01" is
    /// loaded.
    /// </summary>
    [Fact]
    public void Actors_stand_on_free_ground_and_reach_their_marks() => Faults.None(
        from cutscene in CutsceneLibrary.instance.ReferenceCutsceneList
        where cutscene.scene != sceneName.any
        group cutscene by $"{cutscene.scene}+{cutscene.roomName}".TrimEnd('+') into place
        let scene = Dress(SceneFile.Load(place.Key))
        from cutscene in place
        from fault in FaultsOf(cutscene, scene)
        select $"{cutscene.name} in {place.Key}: {fault}");

    /// <summary>
    /// The first block is 2 wide and 3 high and covers a mark; the second is a wall half a unit
    /// wide and 120 high that parts two marks.
    /// </summary>
    [Theory]
    [InlineData(7.5f, -14, 9.5f, -11, "is taken")]
    [InlineData(6.5f, -60, 7, 60, "cannot walk")]
    public void Furniture_in_the_way_is_found_out(float left, float bottom, float right, float top, string fault)
    {
        var file = SceneFile.Load("area01");
        file.Blocks = [new(left, bottom, right, top)];
        Assert.Contains(FaultsOf(CutsceneLibrary.GetCustsceneFromList("intro02")!, Dress(file)), found => found.Contains(fault));
    }

    private static Scene Dress(SceneFile file)
    {
        var scene = new Scene(file.Name);
        new SceneDresser(scene, file.Look()).Dress();
        return scene;
    }

    /// <summary>The story may have built or cleared something by the time that a scene plays, so the state of the place with
    /// the fewest faults counts.</summary>
    private static List<string> FaultsOf(CutScene cutscene, Scene scene)
    {
        // Groups are flipped one at a time and not combined, so three groups give at most four
        // states. The list is made at once because Rehearse is lazy and must run while the groups
        // stand in the state being judged.
        var (groups, fewest) = (scene.Find("/groups")?.Children ?? [], Rehearse(cutscene, scene.Paths!).ToList());
        foreach (var group in groups.TakeWhile(_ => fewest.Count > 0))
        {
            group.Active = !group.Active;
            if (Rehearse(cutscene, scene.Paths!).ToList() is var faults && faults.Count < fewest.Count) fewest = faults;
            // Puts the group back, since the next cutscene of the same place gets the same scene.
            group.Active = !group.Active;
        }
        return fewest;
    }

    private static IEnumerable<string> Rehearse(CutScene cutscene, PathGrid ground)
    {
        var (places, way, last) = (new Dictionary<string, Vector2>(), new List<Vector2>(), "");
        foreach (var (who, place, walks) in cutscene.cutsceneList.SelectMany(Moves))
        {
            // A step without a name goes on with the character named last.
            if (who.Length > 0) last = who;
            // A taken place hides the question of the way there, and a walk is only tried when an
            // earlier step gave the character a place to start from.
            if (Vector2.Distance(ground.Nearest(place), place) > Tolerance) yield return $"the place of {last} at {place} is taken";
            else if (walks && places.TryGetValue(last, out var from)
                && !(ground.FindPath(from, place, way) && way is [.., var end] && Vector2.Distance(end, place) <= Tolerance))
                yield return $"{last} cannot walk from {from} to {place}";
            // Noted even after a fault, so the next walk starts where the story believes the
            // character to be.
            places[last] = place;
        }
    }

    /// <summary>
    /// Summoned characters appear on the spot, so only the two move steps are walks. In other steps
    /// each checker branch that summons someone counts, whichever the player would get.
    /// </summary>
    private static IEnumerable<(string Who, Vector2 Place, bool Walks)> Moves(CutsceneItem step) => step.ItemFunction switch
    {
        CutsceneEnum.SummonCharacter => [(step.characterToSummon, step.SummonLocation, false)],
        CutsceneEnum.MoveCharacter => [(step.characterToMove, step.MoveLocation, true)],
        CutsceneEnum.MoveCharacterAndWait => [(step.characterToMoveAndWait, step.MoveAndWaitLocation, true)],
        _ => from branch in step.checker?.branches.Values.AsEnumerable() ?? []
            where branch.action == choiceEnum.summonCharacter
            select (branch.characterToSummon, branch.summonLocation, false),
    };
}
