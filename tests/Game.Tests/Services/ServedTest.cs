using CoreGame;
using Tirovan.Engine;
using Tirovan.Tools;

namespace Tirovan.Tests;

/// <summary>The game, a served stand-in and a line between them that can break.</summary>
public abstract class ServedTest : ContentTest
{
    private readonly Server server;
    private readonly float patience = Web.Patience;

    protected ServedTest()
    {
        Web.Patience = CutLine.Patience;
        server = new(Path.Combine(App.Files.Folder, "served"), CutLine.FreePort());
        Line = new(server.Address);
        App.Files.WriteText("settings.json", File.ReadAllText(server.SettingsFile).Replace(server.Address, Line.Address));
    }

    private protected CutLine Line { get; }

    public override void Dispose()
    {
        Line.Dispose();
        server.Dispose();
        Web.Patience = patience;
        base.Dispose();
    }

    /// <summary>Repeats an action, each time with another of its requests cut, and once undisturbed at the end.</summary>
    protected void CutEachRequest(Action prepare, Action act, Action<string> check)
    {
        foreach (var isHeard in (bool[])[false, true])
            for (var request = 1; request < 100; request++)
            {
                prepare();
                Line.Cut(request, isHeard);
                act();
                var wasCut = Line.Requests >= request;
                Line.Mend();
                check(wasCut ? $"request {request} is {(isHeard ? "heard" : "lost")}" : "nothing is cut");
                if (!wasCut) break;
            }
    }
}
