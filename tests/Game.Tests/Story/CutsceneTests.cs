/*
 * Plays cutscenes in a running game and checks that they end, that their actors stay in view, and
 * that clothes, energy, time and scene are right afterwards. One test runs each JSON file of the
 * cutscenes folder, while others build small scenes in code and hand them to CutsceneManager.
 * Playing is the shared sign of progress: it holds the name of the running cutscene and is empty
 * once that is over. Nothing advances by itself, so a test starts a scene, lets Host run frames or
 * seconds, and only then looks at the stage.
 */
using System.Numerics;
using CoreGame;
using Tirovan.Engine;

namespace Tirovan.Tests;

public sealed class CutsceneTests : StoryStage
{
    /// <summary>
    /// Collects complaints from the log and from LookAtStage while a cutscene plays, to be reported
    /// together at its end. As a set it keeps a complaint that comes back in the same words only
    /// once.
    /// </summary>
    private readonly HashSet<string> faults = [];
    /// <summary>
    /// Numbers the pictures of one test case. xUnit makes a new instance for each case, so the
    /// count starts at 00 for each cutscene.
    /// </summary>
    private int shots;

    public CutsceneTests() => Log.Written += Note;

    public override void Dispose()
    {
        // Log outlives the test, so without this the event would hold on to the instance and go on
        // filling its faults with lines from later tests.
        Log.Written -= Note;
        base.Dispose();
    }

    private void Note(string line)
    {
        // Only log lines about unknown people count as faults here. The match is on the wording,
        // so a change to these messages in the log silently turns the check off.
        if (line.Contains("no such character", StringComparison.Ordinal) || line.Contains("nobody is called", StringComparison.Ordinal))
            faults.Add(line);
    }

    /// <summary>
    /// Each JSON file in the folder becomes one case under its bare file name, so a new cutscene is
    /// tested without any change here.
    /// </summary>
    public static TheoryData<string> Names =>
        [.. Assets.List("cutscenes", "*.json").Select(file => Path.GetFileNameWithoutExtension(file))];

    /// <summary>With a player who reads as fast as he can, in three times the usual speed.</summary>
    [Theory]
    [MemberData(nameof(Names))]
    public void Every_cutscene_plays_to_its_end(string name)
    {
        (GameData.MARRIED, GameData.WIFE_ID) = (1, (int)NPCAlias.Isma);
        (GameData.WIFE_HASBABY, GameData.BABY_GENDER, GameData.CHILD_GROWTHLEVEL) = (true, 0, GameData.ChildbigLevel);
        // A name the library doesn't know gives null and breaks the test on the next line, where
        // its scene is read.
        var cutscene = CutsceneLibrary.GetCustsceneFromList(name)!;
        // The value any names no place to open, so such a cutscene is played in area01. The string
        // interpolation turns the enum value into the scene's name.
        GoTo($"{(cutscene.scene == sceneName.any ? sceneName.area01 : cutscene.scene)}");
        App.Time.Speed = 3;
        Stage.instantiateCutscene(name);
        // Each pass deals with what is on the stage and then draws one frame. A cutscene that
        // hangs leaves the loop after 300 seconds of App.Time with its name still in Playing, so
        // the check below fails instead of the test running forever.
        for (var end = App.Time.Seconds + 300; CutsceneManager.instance!.Playing.Length > 0 && App.Time.Seconds < end; Host.Frame())
        {
            // The look at the stage comes before any key or tap, because these would move the talk
            // on to another speaker. Pictures shown by CGScenePopup are left out.
            if (Stage.PopUpObject is DialogueSystem { StillTalking: true } talk and not CGScenePopup) LookAtStage(name, talk);
            if (Answers is [_, ..] answers) answers[App.Random.Next(answers.Length)].Press();
            else if (Stage.PopUpObject is RewardPopup) Press(Key.Enter);
            else if (Stage.PopUpObject != null) Tap();
        }
        // After some cutscenes the scene is built anew
        if (Stage.playerObject == null) Host.Frame();
        Assert.Equal("", CutsceneManager.instance!.Playing);
        Assert.False(Stage.cutSceneIsRunning);
        Assert.True(Stage.playerObject!.Active);
        // Actors exist for the cutscene alone. One that is left behind would stay in the scene
        // next to the real residents.
        Assert.Empty(App.Scenes.Current!.WithTag(CutsceneCast.ActorTag));
        Faults.None(faults);
    }

    /// <summary>Once the camera has come to rest, the speaker can be seen, unless the scene means him to call from afar.</summary>
    private void LookAtStage(string name, DialogueSystem talk)
    {
        var scene = App.Scenes.Current!;
        // Without a cutscene camera, or when the speaker or the focus is no longer alive, there is
        // nothing to judge and the talk passes.
        if (scene.First<CutsceneCamera>() is not { Speaker: { IsAlive: true } speaker, Focus: { IsAlive: true } focus }) return;
        // Two cases count as seen. A speaker at least Near away from the focus is taken to call
        // from afar, and a closer one must stand in one of the talk's clear areas, each stretched
        // up to the top of the visible screen.
        bool IsSeen() => Vector2.Distance(speaker.WorldPosition, focus.WorldPosition) >= CutsceneCamera.Near
            || talk.ClearStages.Any(stage =>
                (stage with { Top = App.Screen.Visible.Top }).Contains(scene.Camera.ToCanvas(speaker.WorldPosition)));
        // The camera gets up to 40 frames to arrive, and the wait ends as soon as the speaker is
        // seen. When pictures are wanted all 40 frames run, so that they show the camera after its
        // move.
        for (var i = 0; i < 40 && (!IsSeen() || ShotFolder != null); i++) Host.Frame();
        if (!IsSeen()) faults.Add($"{speaker.Name} is covered at {scene.Camera.ToCanvas(speaker.WorldPosition)}");
        if (ShotFolder != null) Host.Shot(Path.Combine(ShotFolder, $"{name}-{shots++:00}.png"));
    }

    [Fact]
    public void A_scene_goes_on_without_a_person_a_path_or_a_picture_that_is_missing()
    {
        LoggedErrors.Expect("the scene goes on without it");
        // Each step but the second asks for something that can't be had. Tio is summoned in that
        // one so that the step after it fails for want of a path to (900, 900) and not for want of
        // a person.
        var scene = new CutScene
        {
            name = "broken",
            cutsceneList =
            [
                new()
                {
                    ItemFunction = CutsceneEnum.MoveCharacterAndWait, characterToMoveAndWait = "Nobody", MoveAndWaitLocation = new(2, 2),
                },
                new() { ItemFunction = CutsceneEnum.SummonCharacter, characterToSummon = "Tio", SummonLocation = new(0, 0) },
                new()
                {
                    ItemFunction = CutsceneEnum.MoveCharacterAndWait, characterToMoveAndWait = "Tio", MoveAndWaitLocation = new(900, 900),
                },
                new() { ItemFunction = CutsceneEnum.playCGScene, CGSceneToPlay = "No such picture" },
                new() { ItemFunction = CutsceneEnum.specialConditionChecker, checker = new() },
                new() { ItemFunction = CutsceneEnum.giveItem, itemToGive = ItemEnum.none },
                new() { ItemFunction = CutsceneEnum.changeCutscene, cutsceneToChange = "No such cutscene" },
            ],
        };
        CutsceneManager.instance!.startNewCutscene(scene);
        Host.Run(60);
        // Playing is empty only if the list was worked through to its end, the change to an
        // unknown cutscene included.
        Assert.Equal("", CutsceneManager.instance.Playing);
        Assert.Null(Stage.PopUpObject);
    }

    /// <summary>
    /// Waiting until 21:00 never turns the clock back. A start at 9:00 is minute 540 and moves on
    /// to 1260, while a start at 23:00 is minute 1380, already past 1260, and stays there.
    /// </summary>
    [Theory]
    [InlineData(9, 21, dayPart.night), InlineData(23, 23, dayPart.midnight)]
    public void A_scene_that_waits_for_the_night_ends_in_it(int begins, int ends, dayPart light)
    {
        (GameData.currentTime, GameData.daypart) = (begins * 60, timeTool.DayPartAt(begins * 60)!.Value);
        Play(new() { ItemFunction = CutsceneEnum.addTime, until = 21 * 60 });
        Assert.Equal((ends * 60, light), (GameData.currentTime, GameData.daypart));
    }

    [Theory]
    [InlineData(0, 50), InlineData(1, 60)]
    public void Who_has_not_seen_a_scene_is_not_reminded_of_it(int seen, int energy)
    {
        (GameData.energy, GameData.Seen(cutsceneTitleEnum.KakekSenHeartEvent2)) = (50, seen);
        // The step names a scene it follows from. With seen at 0 the step is passed over and
        // energy stays 50, with 1 it adds 10 and gives 60.
        Play(new() { ItemFunction = CutsceneEnum.AddEnergy, addedEnergy = 10, after = cutsceneTitleEnum.KakekSenHeartEvent2 });
        Assert.Equal(energy, GameData.energy);
    }

    /// <summary>
    /// Runs a cutscene of a single step and makes sure it is over, so that callers can read
    /// GameData straight away. The step has to finish within half a second.
    /// </summary>
    private void Play(CutsceneItem step)
    {
        CutsceneManager.instance!.startNewCutscene(new() { name = "one step", cutsceneList = [step] });
        Host.Run(0.5f);
        Assert.Equal("", CutsceneManager.instance.Playing);
    }

    [Fact]
    public void Answers_do_not_push_somebody_at_the_wall_out_of_the_house()
    {
        GoTo("inside_rumah");
        // One answer used three times is enough, since only the room that the list takes up
        // matters here.
        var answer = new choiceItem { TextByLanguage = ["Yes"] };
        CutsceneManager.instance!.startNewCutscene(new()
        {
            name = "at the wall",
            cutsceneList =
            [
                new() { ItemFunction = CutsceneEnum.SummonCharacter, characterToSummon = "player", SummonLocation = new(9.6f, -1.6f) },
                new()
                {
                    ItemFunction = CutsceneEnum.giveAChoice, ChoiceDialogue = Dialogue.Of(portraitOption.Player, "Well?"),
                    choices = [answer, answer, answer],
                },
            ],
        });
        Host.Run(4);
        var (camera, actor) = (App.Scenes.Current!.Camera, App.Scenes.Current.WithTag(CutsceneCast.ActorTag).Single());
        // The view may reach at most one unit beyond the right bound of the house.
        Assert.InRange(camera.View.Right, 0, camera.Bounds!.Value.Right + 1);
        // The actor has to appear above the list of answers and below the upper edge of the
        // screen, or the answers would cover him.
        Assert.InRange(camera.ToCanvas(actor.WorldPosition).Y, AnswerList.Top, App.Screen.Visible.Top);
    }

    /// <summary>The player's portrait stands on the right.</summary>
    [Theory, InlineData(portraitOption.Player, -9.6f), InlineData(portraitOption.Tio, 9.6f)]
    public void Beside_a_single_portrait_nothing_is_seen_beyond_the_wall(portraitOption speaker, float x)
    {
        GoTo("inside_rumah");
        CutsceneManager.instance!.startNewCutscene(new()
        {
            name = "at the wall",
            cutsceneList =
            [
                new() { ItemFunction = CutsceneEnum.SummonCharacter, characterToSummon = "player", SummonLocation = new(x, -1.6f) },
                new() { ItemFunction = CutsceneEnum.StartAConversation, dialogues = [Dialogue.Of(speaker, "Well…")] },
            ],
        });
        Host.Run(4);
        var camera = App.Scenes.Current!.Camera;
        // InBounds gives the nearest place the camera may take by the rules of the room, so the
        // difference is how far it has strayed sideways. Half a unit is allowed.
        Assert.InRange(Math.Abs(camera.Position.X - camera.InBounds(camera.Position).X), 0, 0.5f);
    }

    [Fact]
    public void Who_comes_in_other_clothes_speaks_in_them_too()
    {
        GoTo("area03");
        Stage.instantiateCutscene("SarahHeartEvent3");
        Host.Run(1);
        Assert.Contains(App.Scenes.Current!.WithTag(CutsceneCast.ActorTag), actor => actor.Get<PersonFigure>()!.Look == "Sarah/bare");
        Assert.Equal("Sarah/bare", NPCPortraitLibrary.LookOf("Sarah"));
        // The clothes belong to the cutscene, so quitting it early must also give the portrait its
        // usual look back.
        CutsceneManager.instance!.forceQuit();
        Assert.Equal("Sarah", NPCPortraitLibrary.LookOf("Sarah"));
    }

    [Theory]
    [InlineData("inside_rumah"), InlineData("inside_warung"), InlineData("inside_rumah_secondFloor"), InlineData("garden_rumah")]
    public void A_scene_that_plays_anywhere_finds_room_for_its_actors(string place)
    {
        GoTo(place);
        Stage.instantiateCutscene("JokoAsih_Story2_Wife");
        Host.Run(3);
        var actors = App.Scenes.Current!.WithTag(CutsceneCast.ActorTag).Select(actor => actor.WorldPosition).ToArray();
        // The second actor stands 1.6 units to the right of the first at the same height, give or
        // take 0.3. Where the pair as a whole stands is left to each place.
        Assert.InRange(Vector2.Distance(actors[1] - actors[0], new(1.6f, 0)), 0, 0.3f);
        if (ShotFolder != null) Host.Shot(Path.Combine(ShotFolder, $"anywhere-{place}.png"));
    }

    [Fact]
    public void A_romance_that_is_asked_for_upstairs_plays_downstairs()
    {
        (GameData.MARRIED, GameData.WIFE_ID) = (1, (int)NPCAlias.Isma);
        (GameData.WIFE_HASBABY, GameData.CHILD_GROWTHLEVEL) = (true, GameData.ChildbigLevel);
        GoTo("inside_rumah_secondFloor");
        Stage.InstantiatePopup(popupName.NPCOption, new NPCOptionPacket
        {
            buttonIdentifierList = [new("", new runCutsceneAspect(cutsceneTitleEnum.Romance02_Isma))],
        });
        Answers[0].Press();
        Host.Run(3);
        // The choice was made on the second floor, so both the change of scene and the start of
        // the cutscene must have happened within the three seconds.
        Assert.Equal(("inside_rumah", "Romance02_Isma"), (App.Scenes.Current!.Name, CutsceneManager.instance!.Playing));
    }

    [Fact]
    public void Escape_in_a_cutscene_never_asks_to_leave_the_game()
    {
        Stage.instantiateCutscene("intro04");
        for (var i = 0; i < 10; i++)
        {
            Press(Key.Escape);
            // The pattern "null or DialogueSystem" is read first and the && after it, so both must
            // hold: no popup other than a talk, and no notice.
            Assert.True(Stage.PopUpObject is null or DialogueSystem && Stage.noticeObject == null);
        }
        Assert.IsAssignableFrom<DialogueSystem>(Stage.PopUpObject);
    }

    [Fact]
    public void Skipping_hurries_over_walks_to_the_next_words()
    {
        Stage.instantiateCutscene("intro04");
        Host.Run(0.2f);
        App.Scenes.Current!.Interface.All.Single(w => w.Name == "skip").Click();
        // Far too short for the walks to be played out, so a talk that is open by now shows that
        // skipping passed over them.
        Host.Run(0.2f);
        Assert.NotNull(Stage.PopUpObject);
    }
}
