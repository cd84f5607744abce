/*
 * Picks a measurement by the command line, or runs the whole suite in turn when no pattern matches
 * the arguments.
 */
using CoreGame;
using Tirovan.Tools;

if (args is ["scenes", ..])
{
    Scenes.Measure(args[1..]);
    return;
}
if (args is ["popups"])
{
    Popups.Measure();
    return;
}
// Starts launches this same program with one word, so this branch has to follow the named ones.
if (args is [var what])
{
    Starts.Play(what);
    return;
}
Starts.Measure();
Frames.Measure("area01", people: 30);
Frames.MeasureFishing();
Frames.MeasureApartment(people: 30);
foreach (var game in (sceneName[])
    [
        sceneName.minigame_JogetDaster, sceneName.minigame_BalapKarung, sceneName.minigame_PanjatPinang, sceneName.minigame_IdulFitri,
        sceneName.minigame_Shooting, sceneName.minigame_kerjaBank,
    ])
    Frames.MeasureGame(game);
Popups.Measure();
SceneChanges.Measure(
    "kampungHalaman", "bojongLima_outdoorKiri", "area01", "inside_gudangPakRT", "garden_gudang", "breakScene", "area01", "area02");
Saving.Measure();
Days.Measure();
