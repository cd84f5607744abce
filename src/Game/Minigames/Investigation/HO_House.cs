/*
 * Adjusts the finished scene to the saved game: it switches groups, dresses the fridge, and
 * replaces nursery objects with searchable things.
 */
using CoreGame.Locations;

namespace CoreGame;

/// <summary>Makes the house of the investigation look as the player's own does today.</summary>
public static class HO_House
{
    public static void daytimeScript(HO_Manager game)
    {
        var scene = game.Scene;
        var pieces = SceneLine.All(scene.First<SceneLayout>()!.File.Look().Put).ToArray();
        // Takes the layout line with this name and swaps only its leading piece, so place and
        // options stay. Throws if no line has the name.
        string LineOf(string name, string piece) =>
            pieces.Where(line => line.Option("name") == name).Select(line => piece + line.Text[line.Piece.Length..]).First();

        foreach (var (group, shown) in house.Groups) scene.Reach($"/groups/{group}").Active = shown;
        scene.Reach("/objects").Child("kulkas")!.Dress(LineOf("kulkas", RentedRoom.Fridge));
        foreach (var (name, (piece, textKey), swap) in house.Nursery)
        {
            // Hidden even when the nursery is unused; otherwise the thing added below takes its
            // place.
            scene.Reach($"/objects/{name}").Active = false;
            if (!house.NurseryIsUsed) continue;
            var line = LineOf(name, piece) + (swap == null ? "" : $" swap={swap}");
            var place = SceneLine.All([line]).First().Numbers;
            game.Add(new(name, new(place[0], place[1]), new(1.4f))
            {
                put = [line], normalDialogue = [textKey], subject = GameData.BABY_NAME,
            });
        }
    }
}
