/*
 * Visits the mosque yard in its own scene and checks who stands there, what a greeting is worth
 * and how the visit ends. Begin opens the scene and holds Enter until the game runs, and the tests
 * then greet guests or leave. Guests and Guest read from the scene that is current, so a change to
 * GameData shows only after another Begin.
 */
using CoreGame;
using Tirovan.Engine;

namespace Tirovan.Tests;

/// <summary>Who comes to the mosque yard on the morning of Eid, and what a short visit there is worth.</summary>
public sealed class EidGreetingsTests : SceneTest
{
    private IdulFitri_gameBase Game => App.Scenes.Current!.First<IdulFitri_gameBase>()!;

    private static string[] Guests => [.. App.Scenes.Current!.All<EidGuest>().Select(guest => guest.Entity.Name)];

    private void Begin()
    {
        Open(nameof(sceneName.minigame_IdulFitri));
        Hold(Key.Enter);
        Until(() => Game.IsRunning, 3);
    }

    private static EidGuest Guest(string name) => App.Scenes.Current!.Find($"/characters/{name}")!.Get<EidGuest>()!;

    [Fact]
    public void Only_the_living_are_there()
    {
        Begin();
        Assert.Equal((true, true, false, false),
            (Guests.Contains("KakekSen"), Guests.Contains("TehImas"), Guests.Contains("Imas"), Guests.Contains("Asih")));
        // A death and a marriage are set between two visits, so the same test sees the yard before
        // and after them.
        GameData.EVENT_COMPLETED[(int)cutsceneTitleEnum.KakekSenDieEvent] = 1;
        (GameData.MARRIED, GameData.WIFE_ID, GameData.IS_TEH_IMAS_BECOME_BACHELOR) = (1, (int)NPCAlias.Asih, true);
        Begin();
        Assert.Equal((false, false, true), (Guests.Contains("KakekSen"), Guests.Contains("TehImas"), Guests.Contains("Imas")));
        // Equal counts mean that no name stands in the yard twice.
        Assert.Equal(Guests.Length, Guests.Distinct().Count());
    }

    [Fact]
    public void Everybody_counts_once_and_has_words_of_his_own()
    {
        (GameData.MARRIED, GameData.WIFE_ID) = (1, (int)NPCAlias.Nabila);
        Begin();
        foreach (var (who, words) in new[]
        {
            ("Nabila", TextLibrary.showText("tX_eidGreetingsWife")), ("Rara", TextLibrary.showText("tX_eidGreetingsSchoolKids", "Ujang")),
            ("Tio", TextLibrary.showText("tX_eidHello_Tio")), ("Udin", TextLibrary.showText("tX_eidFitrGreetings", "Ujang")),
        })
        {
            Game.Greet(Guest(who));
            Host.Frame();
            Assert.Contains(words, Seen);
            // The second greeting must add nothing: four guests greeted twice are eight calls, but
            // the score below is 4.
            Game.Greet(Guest(who));
        }
        Assert.Equal(4, Game.minigameScore);
    }

    [Fact]
    public void Whoever_greets_nobody_gets_a_sweet_and_is_back_at_the_feast()
    {
        Begin();
        Hold(Key.Escape);
        Tap("Yes");
        Game.finishGame();
        Host.Run(1);
        Hold(Key.Enter);
        UntilIn("IdulFitriScene");
        // Nobody was greeted, so the sweet comes even with a score of zero, and the feast counts
        // as kept.
        Assert.Equal((1, true), (itemLibrary.getTotalItemCount(ItemEnum.Permen), Feast.IsKept(BigEventTypeName.EidFitr)));
    }
}
