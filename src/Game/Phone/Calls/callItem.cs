/*
 * Shows one resident as a wide card with the face, two names and a call sign, and passes that
 * resident to the given action when clicked.
 */
namespace CoreGame;

/// <summary>A resident in the list of phone numbers.</summary>
public sealed class callItem : CardButton
{
    private const float Text = 132;

    public callItem(NPCData resident, float width, Action<NPCData> call) : base(new(width, 124), () => call(resident))
    {
        Name = resident.GetName;
        var room = width - Text - 92;
        Add(new ResidentFace(resident, 96) { Position = new(64 - width / 2, 2) });
        // Positions are centres, measured from the card's centre. With a width of 600, room is 376
        // and middle is 20, so the text begins at 20 - 188 = -168, which is 132 from the left
        // edge.
        var middle = Text + (room - width) / 2;
        Add(new Label(Name, Style.Name with { Size = 36, MaxLines = 1 }) { Size = new(room, 48), Position = new(middle, 30) });
        Add(new Label(ResidentFace.FullNameOf(resident), Style.Note with { SmallestSize = 20, LineHeight = 1 })
        {
            Size = new(room, 52), Position = new(middle, -20),
        });
        Add(new Image(Shapes.AppTile(new(72), "leaf")) { Size = new(110), Position = new(width / 2 - 50, 2) })
            .Add(new Image(Icons.Get("app-calls")) { Size = new(44), Position = new(0, 2) });
    }
}
