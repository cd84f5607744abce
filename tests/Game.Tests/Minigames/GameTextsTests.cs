using System.Reflection;
using CoreGame;
using Tirovan.Engine;
using Tirovan.Tests.Ui;

namespace Tirovan.Tests;

/// <summary>Every mini-game from its first word to its last, in the languages whose texts are the longest and the highest.</summary>
public sealed class GameTextsTests : SceneTest
{
    private static IEnumerable<string> Games =>
        from type in typeof(Minigame).Assembly.GetTypes()
        from game in type.GetCustomAttributes<MinigameAttribute>()
        select game.Scene.ToString();

    [Theory]
    [InlineData(languageCode.Thai), InlineData(languageCode.Vietname), InlineData(languageCode.French)]
    public void Texts_are_translated_and_fit(languageCode language)
    {
        Finish(ContentLibraries.LoadAll());
        (GameData.language, GameData.playerName) = ((int)language, PopupSamples.PlayerName);
        Faults.None(Games.SelectMany(Play).Distinct());
    }

    /// <summary>Through the start panel into the game, and out by the question before leaving.</summary>
    private IEnumerable<string> Play(string game)
    {
        (GameData.popupQueue, GameData.minigameData) = ([], game.Split('_') is ["HiddenObject", var place]
            ? new HiddenObjectPacket(Enum.Parse<HiddenObjectName>(place), "area01", default, null)
            : null);
        App.Scenes.Load(game);
        Host.Frame();
        (float Wait, Key[] Then)[] steps = [(2, [Key.Enter]), (3, [Key.Escape]), (1, [Key.Left, Key.Left, Key.Enter]), (2, [])];
        foreach (var (wait, keys) in steps)
        {
            Host.Run(wait);
            foreach (var window in App.Scenes.Current!.Interface.All)
                foreach (var fault in TextFits.Faults(window).Concat(TextFits.Untranslated(window, "Otoy", "Encep")))
                    yield return $"{game}, {fault}";
            foreach (var key in keys) Hold(key);
        }
    }
}
