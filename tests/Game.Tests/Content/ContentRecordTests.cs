using System.Text.Json;
using CoreGame;

namespace Tirovan.Tests;

public class ContentRecordTests
{
    private static ContentRecord Record(string json) => new("test.json", JsonElement.Parse(json));

    [Theory]
    [InlineData("""{"name": "Guard", "pay": "much"}""", "pay: \"much\" is not a whole number")]
    [InlineData("""{"name": "Guard", "day": "Moonday"}""", "day: \"Moonday\" is not dayEnum")]
    [InlineData("""{"name": "Guard", "day": "3"}""", "day: \"3\" is not dayEnum")]
    [InlineData("""{"name": "Guard", "pya": 7}""", "pya: nothing knows this field")]
    public void What_does_not_fit_is_told_with_file_record_and_field(string json, string problem)
    {
        var record = Record(json);
        _ = (record.Text("name"), record.Number("pay", 5), record.One<dayEnum>("day"));
        record.ReportUnread();
        Assert.Contains($"test.json, Guard, {problem}", ContentProblems.All);
    }

    [Fact]
    public void English_stands_in_for_a_missing_language()
    {
        var texts = Record("""{"name": ["Egg", "Telur", ""]}""").Texts("name");
        Assert.Equal(["Egg", "Telur", "Egg", "Egg", "Egg", "Egg", "Egg", "Egg"], texts);
    }
}
