/*
 * Uses the interactive things in the everyday scenes one after another and collects those that
 * respond badly. TryAll does the walking and takes the judgement as a function: FaultOf finds
 * things that do nothing or put the player off, and FaultOfSecondPress finds popups that a hasty
 * second press has already answered. Faults are gathered over the whole tour and reported together
 * at the end, with the errors the player has logged.
 */
using CoreGame;
using Tirovan.Engine;
using Tirovan.Tools;

namespace Tirovan.Tests;

/// <summary>Whatever a player can point at has an answer of its own.</summary>
public sealed class EveryThingTests : IDisposable
{
    private readonly Player player = Habits.AfterTheOpening();
    private readonly Habits he;

    public EveryThingTests() => he = new(player);

    public void Dispose() => player.Dispose();

    [Theory]
    [InlineData("newcomer", 200)]
    [InlineData("father", 220)]
    public void Nothing_puts_the_player_off(string who, int thingsAtLeast) => TryAll(who, thingsAtLeast, FaultOf);

    /// <summary>A player who presses twice out of habit cannot have seen yet what the first press has opened.</summary>
    [Fact]
    public void Nothing_is_answered_by_the_second_press() => TryAll("father", 220, FaultOfSecondPress);

    /// <summary>
    /// The lowest number of things guards against a tour that finds little to use and so finds no
    /// faults.
    /// </summary>
    private void TryAll(string who, int thingsAtLeast, Func<ITappable, string?> faultOf)
    {
        if (who == "father") Lives.BecomeAFather();
        // A player without an apartment cannot enter one
        GameData.localApartments = [new() { RoomId = "1", Name = "Sea View" }];
        var (faults, used) = (new List<string>(), 0);
        foreach (var scene in SceneFile.Names.Where(IsEveryday))
        {
            Enter(scene);
            // False sorts before true, so doors and living spaces come last; using them can lead
            // out of the scene.
            var doorsLast = Things().OrderBy(thing => thing is enterBuilding or LivingSpace);
            // Names are kept instead of objects, because a scene may be loaded again in between
            // and then has new ones. The thing is looked up by its name just before use.
            foreach (var name in doorsLast.Select(thing => thing.Entity.Name).ToArray())
            {
                // The last thing may have led elsewhere or started a fade, so the scene is loaded
                // afresh before going on.
                if (!player.IsFreeIn(scene) || gameBase.instance!._blackscreenPhase != blackScreenPhase.none) Enter(scene);
                used++;
                if (faultOf(Things().First(thing => thing.Entity.Name == name)) is { } fault)
                    faults.Add($"{scene}/{name} {fault}");
            }
        }
        Faults.None(faults.Concat(player.Errors));
        Assert.InRange(used, thingsAtLeast, int.MaxValue);
    }

    /// <summary>
    /// Names with a plus are left out before their file is loaded. The others need one of five
    /// kinds and must be scenes to walk in.
    /// </summary>
    private static bool IsEveryday(string scene) =>
        !scene.Contains('+') && SceneFile.Load(scene) is { Kind: "town" or "village" or "home" or "shop" or "public", Walk: true };

    /// <summary>Objects, and the people who stand in for them at counters and doors.</summary>
    private IEnumerable<ITappable> Things() => player.Scene.Entities
        .Where(entity => entity is { ActiveInScene: true, Tag: "interactiveObject" or "extraNPC" })
        .Select(entity => entity.Get<ITappable>()).OfType<ITappable>();

    /// <summary>
    /// Starts at four in the afternoon with full energy and no popups waiting from the last scene.
    /// If reading on has led somewhere else, it enters again.
    /// </summary>
    private void Enter(string scene)
    {
        (GameData.currentTime, GameData.energy, GameData.passedData) = (16 * 60, 100, null);
        GameData.popupQueue.Clear();
        var before = player.Scene;
        App.Scenes.Load(scene);
        player.Until(() => player.Scene != before, scene, 5);
        he.ReadOn();
        if (player.Scene.Name != scene) Enter(scene);
    }

    private string? FaultOfSecondPress(ITappable thing)
    {
        var game = gameBase.instance!;
        player.Press(nameof(Key.Enter), 0.02f);
        game._popupmanager.CloseCurrentPopup(false);
        thing.Use();
        player.Wait(0.1f);
        // Popup and kept values are recorded after the first press has done its work, so what
        // differs later is due to the second.
        var (popup, before) = (game.PopUpObject, new KeptValues());
        // Plain dialogue is exempt, as pressing on is how it is read.
        if (popup is not (null or DialogueSystem)) player.Press(nameof(Key.Enter), 0.1f);
        // A new scene, another popup or a changed value each count as an answer.
        var isAnswered = player.Scene != game.Scene || game.PopUpObject != popup || before.Changes().Length > 0;
        game._popupmanager.CloseCurrentPopup(false);
        return isAnswered ? $"has {popup?.Name} answered: {before.Changes()}" : null;
    }

    private string? FaultOf(ITappable thing)
    {
        var game = gameBase.instance!;
        game._popupmanager.CloseCurrentPopup(false);
        thing.Use();
        player.Wait(0.05f);
        var (popup, standIn) = (game.PopUpObject, TextLibrary.showText("tX_notToday"));
        var putsOff = popup is DialogueSystem talk ? talk.currentSentence == standIn
            : popup?.Tree().Any(widget => widget.VisibleText == standIn) == true;
        // The quick belt does not count as an answer, but a fade or a change of scene does, even
        // without a popup.
        var answers = popup is { IsQuickBelt: false } || game._blackscreenPhase != blackScreenPhase.none || player.Scene != game.Scene
            // The secret store keeps silent on purpose
            || thing is enterBuilding { sceneToLoad: nameof(sceneName.inside_secretStore) };
        game._popupmanager.CloseCurrentPopup(false);
        // Being put off is checked first, because such a popup would otherwise count as an answer.
        return putsOff ? "puts him off" : answers ? null : "does nothing";
    }
}
