/*
 * Checks which theme soundLibrary picks for a scene and day part, how story progress in GameData
 * changes that choice, and how playing, pausing and the music switch act on App.Sound. One test
 * also asks that the score files exist. The tests write to static GameData, so Dispose puts the
 * music switch and passedData back before the base class cleans up.
 */
using CoreGame;
using Tirovan.Engine;

namespace Tirovan.Tests;

public class SoundLibraryTests : GameTest
{
    [Fact]
    public void Every_sound_and_theme_has_a_score()
    {
        var sounds = Enum.GetNames<soundEnum>().Skip(1).Select(name => $"sounds/{name}.json");
        // A value needs a file only when it is above zero; the sounds above leave out the enum's
        // first name instead.
        var themes = Enum.GetValues<musicEnum>().Where(music => music > 0).Select(name => $"music/{name}.json");
        Assert.All(sounds.Concat(themes), file => Assert.True(Assets.Exists(file), file));
    }

    [Theory]
    [InlineData("inside_rumah", dayPart.morning, musicEnum.SteppingPebbles)]
    [InlineData("inside_rumah", dayPart.night, musicEnum.NightTheme)]
    [InlineData("inside_police", dayPart.afternoon, musicEnum.crowdTalking)]
    [InlineData("breakScene", dayPart.day, musicEnum.stop)]
    [InlineData("no such place", dayPart.midnight, musicEnum.NightTheme)]
    [InlineData("GraduationScene", dayPart.none, musicEnum.MarriageTheme)]
    public void Places_have_their_theme(string scene, dayPart part, musicEnum theme) =>
        Assert.Equal(theme, soundLibrary.ThemeOf(scene, part));

    [Fact]
    public void The_story_changes_the_theme_of_a_place()
    {
        GameData.EVENT_COMPLETED[(int)cutsceneTitleEnum.LandLordEvent] = 1;
        Assert.Equal(musicEnum.TownTheme, soundLibrary.ThemeOf("area01", dayPart.day));
        GameData.LANDLORD_EVENT_FIRSTDAY = true;
        Assert.Equal(musicEnum.SadTheme, soundLibrary.ThemeOf("area01", dayPart.day));
        Assert.Equal(musicEnum.NightTheme, soundLibrary.ThemeOf("area01", dayPart.night));

        // On this date flag 8 turns the night theme of area05 into the festive one, and setting
        // flag 9 as well brings NightTheme back.
        App.Clock.Start = new(2025, 1, 29);
        GameData.LUNAR_EVENT[8] = 1;
        Assert.Equal(musicEnum.LunarNewYearTheme, soundLibrary.ThemeOf("area05", dayPart.night));
        GameData.LUNAR_EVENT[9] = 1;
        Assert.Equal(musicEnum.NightTheme, soundLibrary.ThemeOf("area05", dayPart.night));
    }

    [Fact]
    public void Music_pauses_goes_on_and_obeys_its_switch()
    {
        soundLibrary.playMusic(musicEnum.TownTheme);
        // Asking for none leaves the track alone: after the pause its name is still TownTheme.
        soundLibrary.playMusic(musicEnum.none);
        soundLibrary.pauseThemeSong();
        Assert.Equal(("TownTheme", true), (App.Sound.Music, App.Sound.IsMusicPaused));
        soundLibrary.playMusic(musicEnum.TownTheme);
        Assert.Equal(("TownTheme", false), (App.Sound.Music, App.Sound.IsMusicPaused));

        GameData.passedData = new CGScenePacket("news");
        soundLibrary.startThemeSong();
        Assert.Equal("TownTheme", App.Sound.Music);

        // With the switch off, a pause drops the track altogether, while above it kept the name
        // and only marked it as paused.
        GameData.MUSIC_STATE = false;
        soundLibrary.pauseThemeSong();
        Assert.Null(App.Sound.Music);
        soundLibrary.playMusic(musicEnum.TownTheme);
        Assert.Null(App.Sound.Music);
    }

    [Fact]
    public void A_sound_with_two_causes_is_heard_once()
    {
        Host.Run(1);
        Assert.True(soundLibrary.isOkToPlay());
        Host.Run(0.06f);
        Assert.False(soundLibrary.isOkToPlay());
        // 0.12 seconds after the granted call the answer is still no; at 0.32 seconds it is yes
        // again.
        Host.Run(0.06f);
        Assert.False(soundLibrary.isOkToPlay());
        Host.Run(0.2f);
        Assert.True(soundLibrary.isOkToPlay());
    }

    public override void Dispose()
    {
        (GameData.MUSIC_STATE, GameData.passedData) = (true, null);
        base.Dispose();
    }
}
