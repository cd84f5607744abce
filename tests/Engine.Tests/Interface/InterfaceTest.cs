/*
 * Gives each test a fresh host with an open scene and an empty window among its popups. Host is
 * initialised before the constructor body, so App has begun when the scene is loaded, and the
 * frame then opens it.
 */
using Tirovan.Engine;

namespace Tirovan.Tests.Interface;

/// <summary>An empty scene with a window on it.</summary>
public abstract class InterfaceTest : IDisposable
{
    protected InterfaceTest()
    {
        App.Scenes.Load("test");
        Host.Frame();
        Window = App.Scenes.Current!.Interface.Popups.Add(new Window());
    }

    protected HeadlessHost Host { get; } = new(new()
    {
        Quiet = true, Seed = 1, DataFolder = Path.Combine(Path.GetTempPath(), Path.GetRandomFileName()),
    });
    protected Window Window { get; }

    public void Dispose()
    {
        Host.Dispose();
        // The folder is just a random name until something is written there.
        if (Directory.Exists(App.Files.Folder)) Directory.Delete(App.Files.Folder, recursive: true);
        GC.SuppressFinalize(this);
    }

    protected static void Press(params Key[] keys)
    {
        foreach (var key in keys) App.Input.KeyDown(key);
    }
}
