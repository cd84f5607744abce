/*
 * Turns an object in a room into an offer to train one skill. Each object keeps a single
 * trainingPacket, and every use fills it again: SetTerms writes question, gain and price for the
 * current scene, then interactWithBuilding adds the way back and the news and opens the training
 * popup with it.
 */
namespace CoreGame;

/// <summary>Dumbbells, books, a mirror: exercise for one skill.</summary>
public sealed class trainingItem(SceneThing thing) : interactiveObject(thing)
{
    private const int GymPrice = 15, GymGain = 6;
    /// <summary>What an exercise brings in each home. The levels of the furniture are added to it.</summary>
    private static readonly int[] homeGain = [3, 4, 5, 5];
    /// <summary>
    /// A skill text that cannot be parsed counts as strength.
    /// </summary>
    private readonly trainingPacket module =
        new() { type = Enum.TryParse<skillType>(thing.Skill, out var skill) ? skill : skillType.strength };

    public override string Caption => TextDisplayHelper.DisplayUIText(module.type.ToString());

    private string WhatItIsFor => module.type switch
    {
        skillType.strength => "tX_trainingDumbbellsTutorial",
        skillType.intelligence => "tX_trainingBooksTutorial",
        _ => "tX_trainingMirrorTutorial",
    };

    /// <summary>
    /// For example, home 1 with furniture of level 2 gives 4 + 2 = 6. The home must be an index
    /// from 0 to 3, or the array access throws.
    /// </summary>
    public static int GainAtHome(int home, int furnitureLevel) => homeGain[home] + furnitureLevel;

    public override void interactWithBuilding()
    {
        if (IsShownRound(WhatItIsFor)) return;
        // Must run before the news is put together, because the news contains the gain that is set
        // here.
        SetTerms();
        var gain = TextLibrary.showText($"tX_{module.type}Plus");
        module.sceneToMoveTo = Scene.Name;
        (module.playerPosition, module.playerDirection) = (_gamebase.playerObject!.WorldPosition, Direction.front);
        module.thingsToAnnounce = [gain.Length == 0 ? "" : $"{gain}{module.skillGain}"];
        _gamebase.InstantiatePopup(popupName.training, module);
    }

    private void SetTerms()
    {
        if (module.type is skillType.intelligence or skillType.communication)
            module.TrainingQuestion = $"tX_trainingQuestion_{module.type}";
        // Compares only the beginning, so a scene whose name continues after the name of a home
        // still counts as that home. The first match wins, and -1 means that the player is not at
        // home.
        var home = Array.FindIndex(GameData.HOME_SCENE_NAME, name => Scene.Name.StartsWith(name.ToString(), StringComparison.Ordinal));
        if (home >= 0)
        {
            // The furniture of the study also makes the mirror better
            var corner = module.type == skillType.strength ? furnitureUpgradeType.fitness : furnitureUpgradeType.study;
            module.skillGain = GainAtHome(home, GameData.FURNITURE_LEVEL[home, (int)corner]);
        }
        else if (Scene.Name == nameof(sceneName.inside_gym))
            (module.skillGain, module.price) = (GymGain, itemLibrary.checkBackpackItem(ItemEnum.gymCard_questOnly) ? 0 : GymPrice);
    }
}
