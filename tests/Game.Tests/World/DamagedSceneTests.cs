/*
 * Feeds the game broken scene lines and scenes that cannot be read, and checks that it complains
 * and carries on. Complaints arrive through the static Log.Written event and are gathered in a
 * list that the tests inspect. One test builds its own small scene from lines, while the others
 * load a scene that does not exist, through a door or as a saved place.
 */
using CoreGame;
using Tirovan.Engine;

namespace Tirovan.Tests;

public sealed class DamagedSceneTests : SceneTest
{
    private readonly List<string> complaints = [];

    public DamagedSceneTests() => Log.Written += Note;

    public override void Dispose()
    {
        // The event is static and would otherwise keep calling this instance during later tests.
        Log.Written -= Note;
        base.Dispose();
    }

    private void Note(string line)
    {
        // Other log lines are ignored, so that Assert.Single counts only complaints about scenes.
        if (line.Contains("scenes", StringComparison.Ordinal)) complaints.Add(line);
    }

    [Theory]
    [InlineData("put", "street/throne 1 2", "no piece \"street/throne\"")]
    [InlineData("put", "street/bench 1", "a number is missing")]
    [InlineData("put", " ", "a number is missing")]
    [InlineData("put", "street/bench 1 2 n=2 by=1", "by=1 is no x,y")]
    [InlineData("put", "street/bench 1 2 sign=Hello", "no board for \"Hello\"")]
    [InlineData("grow", "plants/tuft swap=grass>tartan 1 2", "no exchange of colours")]
    [InlineData("floors", "ground/dirt wide=much M0 0H3", "wide=much is no number")]
    [InlineData("floors", "ground/lava", "no piece \"ground/lava\"")]
    public void A_damaged_line_is_told_and_the_rest_is_shown(string field, string line, string fault)
    {
        // The damaged line is put before the sound one of its field, so the sound one is reached
        // only if reading goes on after the fault.
        string[] Lines(string name, string sound) => name == field ? [line, sound] : [sound];
        var file = new SceneFile
        {
            Floors = Lines("floors", "ground/grass"), Put = Lines("put", "street/lamp 0 0"), Grow = Lines("grow", "plants/tuft 3 3"),
        };
        // Whatever name is loaded, the scene is now dressed from the lines above.
        App.Scenes.Build = name =>
        {
            var scene = new Scene(name);
            new SceneDresser(scene, file.Look()).Dress();
            return scene;
        };
        App.Scenes.Load("yard");
        Host.Frame();
        Host.Draw();

        // The lamp at 0,0 must block the way in every row, also when the fault lies in the same
        // field.
        Assert.True(App.Scenes.Current!.Paths!.IsBlocked(new(0, 0.05f)), "the lamp stands");
        // One fault gives exactly one complaint, which names the field and quotes the line.
        Assert.Contains($"{field}, \"{line}\": ", Assert.Single(complaints), StringComparison.Ordinal);
        Assert.Contains(fault, complaints[0], StringComparison.Ordinal);
    }

    [Fact]
    public void A_door_into_a_scene_that_cannot_be_read_leaves_the_player_where_he_was()
    {
        LoggedErrors.Expect("inside_nowhere");
        GameStart.Begin("area01");
        Until(() => gameBase.instance is { gameIsReady: true });
        var (scene, place) = (App.Scenes.Current, Player.WorldPosition);

        Controller.GoToScene("inside_nowhere", new(40, 40));
        Host.Run(3);

        Assert.Same(scene, App.Scenes.Current);
        Assert.True(Controller.CanWalk);
        // The saved position must not have become 40,40, the target in the missing scene.
        Assert.Equal(place, GameData.playerPosition);
        Assert.EndsWith("there is no scene \"inside_nowhere\"", Assert.Single(complaints), StringComparison.Ordinal);
    }

    [Fact]
    public void A_game_that_was_saved_in_such_a_scene_goes_on_at_home()
    {
        LoggedErrors.Expect("inside_nowhere");
        GameStart.Begin("breakScene");
        Until(() => App.Scenes.Current != null);
        DataLoader.dataAdjusted = true;
        App.Scenes.Load("inside_nowhere");
        UntilIn("inside_gudangPakRT");
    }
}
