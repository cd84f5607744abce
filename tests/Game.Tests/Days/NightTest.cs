using CoreGame;
using Tirovan.Engine;

namespace Tirovan.Tests.Days;

/// <summary>A player at home, who goes to bed.</summary>
public abstract class NightTest : ContentTest
{
    protected NightTest()
    {
        App.Scenes.Build = name =>
        {
            var scene = new Scene(name);
            scene.Add("Script").Add(new gameBase());
            return scene;
        };
        DataLoader.resetData();
        GoTo("inside_rumah");
    }

    protected static gameBase Stage => gameBase.instance!;

    protected void GoTo(string scene)
    {
        App.Scenes.Load(scene);
        Host.Run(0.04f);
    }

    /// <summary>Sleeps a night, and returns the popups that wait for the player in the morning.</summary>
    protected static List<popupPacket> Sleep()
    {
        GameData.popupQueue.Clear();
        DataLoader.dayStartCheck();
        return GameData.popupQueue;
    }

    protected static IEnumerable<string> Said(IEnumerable<popupPacket> queue) =>
        queue.OfType<ConversationPacket>().SelectMany(talk => ConversationPacket.TextsOf(talk.newSceneDialogues));

    protected static InventoryItemBase Item(ItemEnum item) => itemLibrary.Get(item);
}
