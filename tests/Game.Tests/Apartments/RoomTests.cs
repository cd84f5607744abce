/*
 * Plays through furnishing an apartment by pointer and keys and writes a numbered picture after
 * each stage, for a person to look at. It asserts nothing itself. Each step builds on the room,
 * selection and pointer position that the step before left behind, so the order matters.
 */
using System.Numerics;
using CoreGame;
using Tirovan.Engine;
using Tirovan.Tests;

namespace Tirovan.Tests.Apartments;

public sealed class RoomTests : SceneTest
{
    private static Vector2 C(float x, float y) => App.Scenes.Current!.Camera.ToCanvas(new(x, y));
    private void Move(Vector2 to) { App.Input.PointerMove(to); Host.Run(0.1f); }
    /// <summary>
    /// Counts the pictures, so that the files sort in the order they were taken, from 01-empty on.
    /// </summary>
    private int n;
    private void Shot(string what) => Host.Shot($"/tmp/apt-room/{++n:00}-{what}.png");

    [Fact]
    public void Look()
    {
        GameData.localApartments = [SampleRoom.Empty];
        Open("inside_apartment");
        Host.Run(0.5f); Shot("empty");
        // Two of each piece are put in the inventory, so that there is something to place.
        foreach (var item in itemLibrary.instance.ReferenceApartmentItemList) GameData.APARTMENT_INVENTORY[item.libraryIndex] += 2;
        // The plan fills the room in GameData, and the scene is opened again to show it.
        SampleRoom.Furnish(new RoomPlan(GameData.localApartments[0], SceneFile.Load("inside_apartment")));
        Open("inside_apartment");
        Host.Run(5f); Shot("full");
        Hold(Key.R); Host.Run(1f); Shot("build");
        Move(C(0, 1.6f)); App.Input.PointerPress(App.Input.Pointer); Host.Frame(); App.Input.PointerRelease(App.Input.Pointer); Host.Run(0.1f);
        Move(C(0, -1)); Shot("hold");
        Move(C(-6, 1)); Shot("refused");
        Hold(Key.R); Move(C(-3.2f, -1)); Shot("turned");
        App.Input.PointerPress(App.Input.Pointer); Host.Frame(); App.Input.PointerRelease(App.Input.Pointer); Host.Run(0.1f); Shot("falling");
        Host.Run(1); Shot("down");
        Tap("Floor"); Tap("Kawung Tiles"); 
        App.Input.PointerMove(C(-8.5f, 3.5f)); Host.Frame(); App.Input.PointerPress(C(-8.5f, 3.5f)); Host.Frame();
        // The pointer stays pressed while it sweeps eight rows, from 3.5 down to -3.5, across and
        // back.
        for (var y = 3.5f; y > -4; y--) { Move(C(-8.5f, y)); Move(C(-4.5f, y)); Move(C(-8.5f, y)); }
        Shot("tiles"); App.Input.PointerRelease(App.Input.Pointer);
        Tap("Wall"); Tap("Leaf Wallpaper");
        App.Input.PointerMove(C(-8.5f, 4.5f)); Host.Frame(); App.Input.PointerPress(C(-8.5f, 4.5f)); Host.Frame(); Move(C(8.5f, 4.5f)); App.Input.PointerRelease(App.Input.Pointer);
        Move(C(3, 6)); Shot("wall");
        Hold(Key.Escape); Host.Run(0.5f);
        Tap("Decoration"); Hold(Key.Right); Hold(Key.Enter); Hold(Key.Up); Shot("keys"); Hold(Key.Escape); Hold(Key.Escape);
        // 1200 minutes are 20:00; the part of the day is set along with it.
        GameData.currentTime = 20 * 60; GameData.daypart = dayPart.night;
        Hold(Key.Escape);
        Host.Run(5f); Shot("night");
    }
}
