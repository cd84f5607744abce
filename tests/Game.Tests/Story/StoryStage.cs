/*
 * Brings the game into a talkable state for tests of conversations: the constructor resets the
 * player and the NPC records and loads area01 through GoTo. Tests then open a conversation with
 * Say, drive it with Tap or Press, which each run a frame, and read the result from Talk and
 * Answers.
 */
using CoreGame;
using Tirovan.Engine;

namespace Tirovan.Tests;

/// <summary>A scene of the town in which people talk.</summary>
public abstract class StoryStage : ContentTest
{
    protected StoryStage()
    {
        (GameData.passedData, GameData.playerName) = (null, "Ujang");
        NPCDataLibrary.resetNPCData(NPCAlias.none);
        GoTo("area01");
    }

    protected static gameBase Stage => gameBase.instance!;
    /// <summary>
    /// Fails the test when the popup on the stage is not a dialogue.
    /// </summary>
    protected static DialogueSystem Talk => Assert.IsAssignableFrom<DialogueSystem>(Stage.PopUpObject);
    protected static AnswerButton[] Answers => [.. App.Scenes.Current!.Interface.Popups.Tree().OfType<AnswerButton>()];

    protected void GoTo(string scene)
    {
        SceneBuilder.Install();
        // The opening counts as seen, so that no story begins here by itself
        Array.Fill(GameData.EVENT_COMPLETED, 1, 0, (int)cutsceneTitleEnum.intro05 + 1);
        QuestManager.hasBroughtBread = true;
        App.Scenes.Load(scene);
        Host.Frame();
        Stage.isDisableUI = true;
        Host.Run(1.1f);
        // Undone only after the scene has run for a while, so tests start with these events
        // unseen; hasBroughtBread stays true.
        Array.Clear(GameData.EVENT_COMPLETED, 0, (int)cutsceneTitleEnum.intro05 + 1);
    }

    protected void Tap()
    {
        // Press and release both come before the frame, which thus sees one whole tap.
        App.Input.PointerPress(default);
        App.Input.PointerRelease(default);
        Host.Frame();
    }

    protected void Press(Key key)
    {
        App.Input.KeyDown(key);
        App.Input.KeyUp(key);
        Host.Frame();
    }

    protected static void Say(object? followUp, params string[] lines) =>
        Stage.startConversation(lines, [.. lines.Select(_ => "Isma")], null, "Isma", followUp);
}
