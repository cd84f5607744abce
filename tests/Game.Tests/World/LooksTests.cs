/*
 * Checks that every look can be drawn and that names, outfits and damaged entries lead to a usable
 * figure. The log is the witness: each test object listens to it from its constructor until
 * Dispose and gathers the lines in one list, which must stay empty or hold exactly one line.
 */
using System.Text.Json;
using CoreGame;
using Tirovan.Engine;

namespace Tirovan.Tests;

public sealed class LooksTests : IDisposable
{
    private readonly List<string> complaints = [];

    public LooksTests() => Log.Written += Note;
    /// <summary>
    /// The event is static and would otherwise keep this object alive and go on filling its list
    /// during later tests.
    /// </summary>
    public void Dispose() => Log.Written -= Note;

    private void Note(string line)
    {
        // The figures are drawn on several threads at once, and a List does not bear simultaneous
        // writing.
        lock (complaints) complaints.Add(line);
    }

    /// <summary>Everybody in every outfit, walking in all directions and with every expression;
    /// the log names whatever is missing.</summary>
    [Fact]
    public void Everybody_can_be_drawn()
    {
        Parallel.ForEach(Looks.Names, name =>
        {
            foreach (var facing in Enum.GetValues<Direction>())
                FigureArt.Clip(name, "walk", facing).Prepare(0.1f, Color.White);
            PortraitArt.Bust(name);
            foreach (var expression in Enum.GetValues<expressionOption>())
                PortraitArt.Head(name, expression, blink: true);
        });
        Assert.Empty(complaints);
    }

    /// <summary>
    /// Each look has one fault: a list that is missing, a number or null in place of a name, an
    /// unsuitable hair entry, an unknown colour. The second text is the place that the log has to
    /// name.
    /// </summary>
    [Theory]
    [InlineData("""{"legs": ["legs-shoe"], "body": ["body"]}""", "face")]
    [InlineData("""{"legs": ["legs-shoe"], "body": ["body"], "face": [7]}""", "$.face[0]")]
    [InlineData("""{"legs": [], "body": [], "face": [], "hair": "bob"}""", "hair")]
    [InlineData("""{"legs": [], "body": [], "face": [], "colours": {"top": "mud"}}""", "colours.top: \"mud\"")]
    [InlineData("""{"legs": [], "body": [null], "face": []}""", "$.body[0]")]
    public void A_damaged_look_is_told_in_one_line_and_a_plain_figure_stands_in(string text, string field)
    {
        // It must be the shared plain look itself, not merely an equal one.
        Assert.Same(Look.Plain, Looks.Read("Somebody", JsonDocument.Parse(text).RootElement));
        var line = Assert.Single(complaints);
        Assert.Contains("looks.json: look \"Somebody\"", line, StringComparison.Ordinal);
        Assert.Contains(field, line, StringComparison.Ordinal);
        Assert.DoesNotContain('\n', line);
    }

    /// <summary>
    /// Covers a longer name for the same person, a small first letter with an outfit, and an outfit
    /// written without its slash.
    /// </summary>
    [Theory]
    [InlineData("Leader_Tio", "Tio")]
    [InlineData("nabila/Swimming", "Nabila")]
    [InlineData("TuanTanahTahanan", "TuanTanah/Tahanan")]
    public void Other_names_and_missing_outfits_lead_to_the_same_person(string name, string same) =>
        Assert.Equal(Looks.Find(same).Colours, Looks.Find(name).Colours);

    [Theory]
    [InlineData("BangTigor", "legs-bare")]
    [InlineData("child/femaleSmall+Citra", "kid/legs-bare")]
    [InlineData("Asih", "legs-none")]
    public void Shoes_can_stay_at_the_door(string name, string legs) =>
        Assert.StartsWith(legs, Looks.Find(Looks.At(nameof(sceneName.inside_masjid), name)).Legs[0], StringComparison.Ordinal);

    [Fact]
    public void A_child_has_its_mothers_hair()
    {
        Assert.Equal("black", Looks.Find("child/femaleSmall").Colours["hair"]);
        Assert.Equal(Looks.Find("Citra").Colours["hair"], Looks.Find("child/femaleSmall+Citra").Colours["hair"]);
        // Asked a second time, since mixing in the mother's hair must not change the look that all
        // children share.
        Assert.Equal("black", Looks.Find("child/femaleSmall").Colours["hair"]);
    }
}
