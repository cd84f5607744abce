/*
 * Shows a resident's face and name on a card and hands the resident to the given action when
 * pressed. The dot is settled once, when the button is made, while the birthday sign is checked
 * again in Update.
 */
namespace CoreGame;

/// <summary>A face in the town book. A green dot says that he can be met now, a present that it is his birthday.</summary>
public sealed class TirovanersNPCButton : CardButton
{
    private readonly Widget noticeSign;

    public TirovanersNPCButton(NPCData resident, Action<NPCData> select) : base(new(128, 148), () => select(resident))
    {
        (Name, Resident) = (resident.alias.ToString(), resident);
        Add(new ResidentFace(resident, 88) { Position = new(0, 23) });
        Add(new Label(ResidentFace.NameOf(resident), Style.Text.Centered with { Size = 26, SmallestSize = 18, LineHeight = 1 })
        {
            Size = new(Size.X - 8, 44), Position = new(0, -46),
        });
        // A stranger gets no dot, so the book does not give away that he could be met.
        if (TownRoster.IsMet(resident) && TownRoster.OpenPlaceOf(resident.alias) != null)
            Add(new Dot { Name = "online", Position = new(40, -10) });
        noticeSign = Add(new Image(Icons.Get("gift")) { Name = "birthday", Size = new(44), Position = new(-40, 50) });
    }

    public NPCData Resident { get; }

    /// <summary>
    /// Does not ask whether the resident has been met, so a stranger's birthday shows too.
    /// </summary>
    protected override void Update() => noticeSign.Visible = NPCDataLibrary.isCurrentNPCHaveBirthdayDict(Resident.alias);

    private sealed class Dot : Widget
    {
        protected override void Paint(Painter painter)
        {
            // Drawn first, so that a white rim remains around the smaller dot.
            painter.Circle(Vector2.Zero, 14, Style.White);
            painter.Circle(Vector2.Zero, 10, Palette.Get("leaf", 3));
        }
    }
}
