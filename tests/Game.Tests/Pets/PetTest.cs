/*
 * Sets up the common ground for the pet tests: a player with a house, in week 12 at 9:00, with
 * pets unlocked. The helpers tame pets, open scenes with them and press buttons, and derived tests
 * change GameData further before they open a scene.
 */
using System.Numerics;
using CoreGame;
using Tirovan.Engine;

namespace Tirovan.Tests;

/// <summary>A test in a town with pets, for a player who has a house.</summary>
public abstract class PetTest : SceneTest
{
    protected const string Upstairs = "inside_rumah_secondFloor", Garden = "garden_rumah";

    protected PetTest()
    {
        // Introductions and tutorials count as done, so that none of them comes up in a test that
        // opens a scene.
        foreach (var title in Enum.GetValues<cutsceneTitleEnum>())
            if (title.ToString().Contains("Intro", StringComparison.Ordinal)) GameData.EVENT_COMPLETED[(int)title] = 1;
        Array.Fill(GameData.TUTORIAL_COMPLETED, 1);
        (GameData.KOSAN, GameData.CURRENT_WEEK, GameData.petUnlocked, GameData.currentTime) = (3, 12, true, 9 * 60);
    }

    protected static string Said => ((DialogueSystem)Controller.PopUpObject!).currentSentence;
    /// <summary>
    /// Names are joined by spaces in scene order, so a scene without pets gives an empty string.
    /// </summary>
    protected static string PetsHere => string.Join(' ', App.Scenes.Current!.WithTag("pet").Select(pet => pet.Name));

    protected static petData Pet(petAlias alias) => PetSystem.Pet(alias)!;
    protected static InventoryItemBase Thing(ItemEnum item) => itemLibrary.Get(item);

    protected static petData Tame(petAlias alias)
    {
        NPCDataLibrary.ConformPetDataToMaxByType(alias);
        return Pet(alias);
    }

    /// <summary>Opens a scene with a tame pet beside the player, and returns the pet.</summary>
    protected PetLife WalkWith(petAlias alias, string scene)
    {
        // Must be set before Open, because the scene brings in the walking pet as it opens.
        GameData.currentWalkPetAlias = Tame(alias).alias;
        Open(scene);
        return PetLife.Of(Pet(alias))!;
    }

    protected void Click(params string[] buttons)
    {
        foreach (var name in buttons)
        {
            // The pause lets a popup opened by the previous button appear. Of several visible
            // widgets with the same name, the last in the list is pressed.
            Host.Run(0.3f);
            App.Scenes.Current!.Interface.All.Last(widget => widget.Name == name && widget.VisibleInTree).Press();
        }
    }

    protected static float Apart(Component animal) => Vector2.Distance(animal.Position, Player.WorldPosition);
}
