/*
 * Opens the training popup when the player uses the object. One packet, made with the object and
 * partly refilled at each use, carries the skill, place, price and message there.
 */
namespace CoreGame;

/// Dumbbells, books, a mirror: exercise for one skill.
public sealed class trainingItem(SceneThing thing) : interactiveObject(thing)
{
    /// <summary>
    /// A skill text that does not parse as a `skillType` falls back to strength.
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

    public override void interactWithBuilding()
    {
        // When this returns true, the use ends here and no training opens.
        if (IsShownRound(WhatItIsFor)) return;
        var gain = TextLibrary.showText($"tX_{module.type}Plus");
        module.sceneToMoveTo = Scene.Name;
        (module.playerPosition, module.playerDirection) = (_gamebase.playerObject!.WorldPosition, Direction.front);
        // Without a gain text the announcement is an empty string, not a bare number.
        module.thingsToAnnounce = [gain.Length == 0 ? "" : $"{gain}{module.skillGain}"];
        // Members of the gym train for nothing
        if (Scene.Name == nameof(sceneName.inside_gym) && itemLibrary.checkBackpackItem(ItemEnum.gymCard_questOnly)) module.price = 0;
        _gamebase.OpenOrSay(popupName.training, module);
    }
}
