/*
 * Runs tools/ship through bash and checks that neither the project references of the build for
 * players nor the published files lead to the developer tools. The quick test puts a shell
 * function in the place of dotnet, so it only asks for references; the long one lets the script
 * publish and searches the result. Both judge the standard output that Shell returns.
 */
using System.Diagnostics;
using CoreGame;
using Tirovan.Engine;

namespace Tirovan.Tests;

/// <summary>Players get none of the developer tools.</summary>
public class ShippingTests
{
    [Fact]
    public void The_build_for_players_does_not_refer_to_them()
    {
        // tools/ship as it stands, but asking for the references in the place of building
        var references = Shell("""
            dotnet() { command dotnet msbuild "$2" $(printf '%s\n' "$@" | grep '^-p:') -getItem:ProjectReference; }
            source tools/ship src/Desktop; echo "$output"
            """);
        // A reference that must be there proves that the query was answered, since empty output
        // would also pass the next check.
        Assert.Contains("Game.csproj", references, StringComparison.Ordinal);
        Assert.DoesNotContain("DevTools", references, StringComparison.Ordinal);
        Assert.All([typeof(DevCheats), typeof(testingEditor), typeof(galleryEditor), typeof(NPCPotraitController), typeof(NetworkTester)],
            tool => Assert.NotEqual(typeof(GameStart).Assembly, tool.Assembly));
    }

    [LongFact]
    public void No_shipped_file_holds_or_names_them()
    {
        var found = Shell("source tools/ship src/Desktop; ls $shipped/tirovan; grep -rlE 'DevCheats|DevPanel|testingEditor' $shipped");
        // This one line comes from ls, so the program was made, and grep -l added no file name
        // after it.
        Assert.Equal("artifacts/publish/Desktop/release/tirovan\n", found);
    }

    private static string Shell(string script)
    {
        using var shell = Process.Start(new ProcessStartInfo("bash", ["-c", script])
        {
            WorkingDirectory = Path.GetDirectoryName(Assets.Folder), RedirectStandardOutput = true,
        })!;
        return shell.StandardOutput.ReadToEnd();
    }
}
