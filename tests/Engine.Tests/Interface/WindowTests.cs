using System.Numerics;
using Tirovan.Engine;

namespace Tirovan.Tests.Interface;

public sealed class WindowTests : IDisposable
{
    private readonly HeadlessHost host = new(new() { Quiet = true, Seed = 1, DataFolder = Path.Combine(Path.GetTempPath(), Path.GetRandomFileName()) });
    private readonly Window window;
    private readonly List<string> clicks = [];

    public WindowTests()
    {
        App.Scenes.Load("test");
        host.Frame();
        window = App.Scenes.Current!.Interface.Popups.Add(new Window());
    }

    public void Dispose()
    {
        host.Dispose();
        Directory.Delete(App.Files.Folder, recursive: true);
    }

    private Button Add(string name, float x, float y)
    {
        var button = window.Add(new Button { Name = name, Position = new(x, y), Size = new(100, 50) });
        button.Clicked += () => clicks.Add(name);
        return button;
    }

    [Fact]
    public void Keys_find_every_button_and_press_it()
    {
        Add("left", -200, 0);
        Add("right", 200, 0);
        Add("below", -200, -200);

        foreach (var key in new[] { Key.Tab, Key.Enter, Key.Right, Key.Space, Key.Left, Key.Down, Key.Enter, Key.Tab, Key.Enter })
            App.Input.KeyDown(key);

        Assert.Equal(["left", "right", "below", "left"], clicks);
        Assert.False(App.Input.Pressed(Key.Right), "the world behind must not see the arrows");
    }

    [Fact]
    public void Escape_goes_back_and_Enter_confirms_while_nothing_is_chosen()
    {
        Add("button", 0, 0);
        window.Back += () => clicks.Add("back");
        window.Confirmed += () => clicks.Add("confirmed");

        App.Input.KeyDown(Key.Escape);
        App.Input.KeyDown(Key.Enter);

        Assert.Equal(["back", "confirmed"], clicks);
    }

    [Fact]
    public void A_button_only_counts_when_the_pointer_is_released_on_it()
    {
        Add("button", 0, 0);

        App.Input.PointerPress(Vector2.Zero);
        App.Input.PointerRelease(new(300, 300));
        Assert.Empty(clicks);

        App.Input.PointerPress(Vector2.Zero);
        App.Input.PointerRelease(new(4, 4));
        Assert.Equal(["button"], clicks);
    }
}
