/*
 * Checks how story pictures are drawn and played: that the views and poses they name exist, how
 * people adapt to screen and hour, and how scenes behave without internet or with a popup waiting.
 * The two library checks collect one message per fault, so a single run lists the broken
 * references together. The others work on a live stage, where the host must run for a moment
 * before a change can be seen. Conditions written in words are evaluated here too.
 */
using CoreGame;
using Tirovan.Engine;

namespace Tirovan.Tests;

public sealed class PictureTests : StoryStage
{
    /// <summary>
    /// A frame with an empty view names no drawing and is passed over.
    /// </summary>
    [Fact]
    public void Every_view_that_a_frame_names_is_drawn() => Faults.None(
        from scene in CGSceneLibrary.instance.ReferenceCGSceneList
        from line in scene.cutsceneDialogues
        let frame = CGSceneLibrary.GetPicture(line.sceneImageRef)!
        where frame.View.Length > 0 && !Assets.Exists(Backdrops.ViewOf(frame).File)
        select $"{line.sceneImageRef}: there is no view \"{frame.View}\"");

    [Fact]
    public void Every_pose_that_somebody_strikes_is_known() => Faults.None(
        from scene in CGSceneLibrary.instance.ReferenceCGSceneList
        from line in scene.cutsceneDialogues
        from figure in CGSceneLibrary.GetPicture(line.sceneImageRef)!.Figures
        where !Looks.Poses.Contains(figure.Pose)
        select $"{line.sceneImageRef}: there is no pose \"{figure.Pose}\"");

    /// <summary>
    /// The sizes cover 16:9, the narrower 4:3 and a screen wider than 16:9.
    /// </summary>
    [Theory]
    [InlineData(1920, 1080)]
    [InlineData(1024, 768)]
    [InlineData(2560, 1080)]
    public void People_seen_whole_keep_their_ground_and_make_room_for_faces(int width, int height)
    {
        var stage = App.Scenes.Current!.Interface.Hud.Add(new PictureStage());
        App.Screen.Resize(width, height);
        Show(0);
        var people = Assert.Single(stage.Tree().OfType<WideShot>());
        // The ledge must map onto itself within 0.1, so fitting the figures to the screen may not
        // lift or sink their ground.
        Assert.Equal(PictureStage.Ledge, people.ToCanvas(new(0, PictureStage.Ledge)).Y, 0.1f);
        Show(1);
        // The second frame shows faces, so the wide shot must be gone and the two portraits must
        // stand in this order.
        Assert.Empty(stage.Tree().OfType<WideShot>());
        Assert.Equal(["player", "Nabila"], stage.Children.OfType<PortraitView>().Select(face => face.Name));
        App.Screen.Resize(1920, 1080);

        void Show(int frame)
        {
            stage.Show(CGSceneLibrary.GetPicture($"SecondDate_Nabila/{frame}")!);
            Host.Run(1);
        }
    }

    /// <summary>
    /// A drawing made for the hour is taken as it is, as "lake-dusk" for "lake". Otherwise the
    /// plain file is used and tinted, as "lake" in warm light. The burning hotel keeps its plain
    /// file without a tint.
    /// </summary>
    [Theory]
    [InlineData("lake-bench", dayPart.midnight, PictureLight.dusk, "lake-bench-night", false)]
    [InlineData("lake", dayPart.afternoon, PictureLight.dusk, "lake-dusk", false)]
    [InlineData("lake", dayPart.morning, PictureLight.warm, "lake", true)]
    [InlineData("book-festival", dayPart.night, PictureLight.night, "book-festival", true)]
    [InlineData("old-hotel-fire", dayPart.night, PictureLight.night, "old-hotel-fire", false)]
    public void A_view_is_tinted_unless_it_was_drawn_for_the_hour(string view, dayPart time, PictureLight light, string file, bool tinted)
    {
        var shown = Backdrops.ViewOf(new(sceneName.area01, view, time, light, [], []));
        Assert.Equal(($"art/views/{file}.svg", tinted), (shown.File, shown.Tint != Color.White));
    }

    [Theory]
    [InlineData("yes", 1)]
    [InlineData("no", 0)]
    public void Offline_the_player_may_put_off_a_scene_with_photos(string answer, int seen)
    {
        // This line belongs to the shared library, so the flag changed on it is cleared again in
        // the finally block, together with the offline flag.
        var line = CGSceneLibrary.GetCGScenebyFileName("HeartEvent5_Joko")!.cutsceneDialogues[0];
        var title = (int)cutsceneTitleEnum.JokoHeartEvent5;
        (line.useOnlineImage, line.onlineImageFileName, adTool.offlineInternet) = (true, "photo", true);
        try
        {
            CutsceneManager.instance!.startNewCutscene(new()
            {
                cutsceneFor = cutsceneTitleEnum.JokoHeartEvent5, eventOwner = NPCAlias.Joko,
                cutsceneList = [new() { ItemFunction = CutsceneEnum.playCGScene, CGSceneToPlay = "HeartEvent5_Joko" }],
            });
            Host.Run(0.5f);
            Stage.PopUpObject!.Tree().Single(widget => widget.Name == answer).Click();
            // The limit turns a scene that gets stuck into a failed assertion instead of an
            // endless loop. After "no" the event stays at 0 and so counts as not seen.
            for (var i = 0; i < 300 && Stage.cutSceneIsRunning; i++) Tap();
        }
        finally
        {
            (line.useOnlineImage, adTool.offlineInternet) = (false, false);
        }
        Assert.Equal((false, false, seen), (Stage.cutSceneIsRunning, Stage.cgsceneIsRunning, GameData.EVENT_COMPLETED[title]));
    }

    [Fact]
    public void The_word_after_a_date_comes_before_the_queue_and_loses_nothing_of_it()
    {
        Stage.InstantiatePopup(popupName.CGscene, new CGScenePacket(CGSceneType.FirstDate, "Isma"));
        Host.Run(0.2f);
        // Queued while the date scene is still open, so it competes with the evening line that
        // follows the scene. That line must win, and this one must still arrive afterwards.
        PopUpManager.queuePopup(ConversationPacket.Of(portraitOption.Anonim, null, "Next in the queue"));
        for (var i = 0; i < 300 && Stage.PopUpObject is CGScenePopup; i++) Tap();
        Assert.Equal(TextLibrary.showText(NPCDataLibrary.getCharacter(NPCAlias.Isma)!.dateEvening.TextByLanguage), Talk.currentSentence);
        // The cast gives null when no talk is open, which counts as not yet there, so the loop
        // goes on.
        for (var i = 0; i < 50 && (Stage.PopUpObject as DialogueSystem)?.currentSentence != "Next in the queue"; i++)
        {
            Press(Key.Enter);
            Host.Run(0.5f);
        }
        Assert.Equal("Next in the queue", Talk.currentSentence);
    }

    [Theory]
    [InlineData("[money]", " > 100 AND 1 < 2", true)]
    [InlineData("[playerName]", " = 'Ujang''s'", true)]
    [InlineData("[nothing]", " > 100", false)]
    public void A_condition_in_words_reads_the_game(string variable, string rest, bool holds)
    {
        (GameData.money, GameData.playerName) = (120, "Ujang's");
        // The value is put in front of the rest, giving "120 > 100 AND 1 < 2" for the money. A
        // doubled quote inside the quoted name stands for one apostrophe. An unknown variable
        // makes the condition false.
        Assert.Equal(holds, ConditionText.evaluate(ConditionText.GetValue(variable) + rest));
    }
}
