using System.Numerics;
using CoreGame;
using Tirovan.Engine;

namespace Tirovan.Tests;

/// <summary>A test about people who are no residents, such as shopkeepers and strangers.</summary>
public abstract class ExtraTest : SceneTest
{
    protected static string Sentence => Assert.IsAssignableFrom<DialogueSystem>(Controller.PopUpObject).currentSentence;

    protected static NPCInteraction? Somebody(string name) => App.Scenes.Current!.Find($"/characters/{name}")?.Get<NPCInteraction>();

    protected static int Count(ItemEnum item) => itemLibrary.getTotalItemCount(item);

    protected static void Pack(ItemEnum item) => DataLoader.addItem(itemLibrary.Get(item));

    protected void Open(string scene, int hour)
    {
        GameData.currentTime = hour * 60;
        Open(scene);
        ClickThrough();
    }

    /// <summary>Puts a person in his place, whatever the hour and the story say.</summary>
    protected NPCInteraction Summon(string scene, string name)
    {
        Open(scene, 12);
        foreach (var other in App.Scenes.Current!.WithTag("extraNPC").ToArray()) other.Destroy();
        var extra = NPCPlacer.instantiateExtraNPC(
            JsonConvertionHelper.GetExtraNPCfromResource(scene).First(extra => extra.name == name), App.Scenes.Current!);
        Host.Frame();
        return extra;
    }

    /// <summary>Drops a thing on a person, from a bag that holds nothing else.</summary>
    protected static void Give(NPCInteraction extra, ItemEnum item)
    {
        while (itemLibrary.getBackpackItem(0) != null) DataLoader.removeBackpackItemFromIndex(0);
        Pack(item);
        Assert.True(Controller.GiveAt(extra.Entity.WorldPosition + new Vector2(0, 0.8f), itemLibrary.getBackpackItem(0)!, 0));
    }

    /// <summary>Reads all that is said and shown, and tells which popups there were.</summary>
    protected HashSet<string> ClickThrough()
    {
        var seen = new HashSet<string>();
        for (var presses = 0; Popup is { } popup; presses++)
        {
            Assert.True(presses < 200, $"{popup} does not end");
            seen.Add(popup);
            App.Input.KeyDown(Key.Enter);
            App.Input.KeyUp(Key.Enter);
            Host.Run(0.3f);
        }
        return seen;
    }
}
