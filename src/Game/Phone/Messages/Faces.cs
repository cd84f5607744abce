/*
 * Builds a heading and below it a row of small columns, each a portrait above a name, all in the
 * constructor, so a changed set of residents needs a new widget.
 */
namespace CoreGame;

/// <summary>Some residents side by side under a heading, each with his name.</summary>
public sealed class Faces : Column
{
    private static readonly TextStyle name = Style.Note.Centered with { SmallestSize = 20, MaxLines = 1 };

    public Faces(string heading, IEnumerable<NPCAlias> residents) : base(14)
    {
        Add(new Label(heading, Style.Text.Centered));
        var row = Add(new Row(4));
        // The enum name is the key for both portrait and displayed name.
        foreach (var resident in residents.Select(alias => alias.ToString()))
        {
            var person = row.Add(new Column(8));
            person.Add(new SenderFace(NPCPortraitLibrary.LookOf(resident), 100));
            person.Add(new Label(TextDisplayHelper.DisplayCharacterName(resident), name) { Size = new(140, 36) });
        }
    }
}
