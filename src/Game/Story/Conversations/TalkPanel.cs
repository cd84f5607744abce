/*
 * Lays out the speech box from what its owner sets: speaker, words, number of letters said and
 * friendship. The setters only store values or switch widgets; Update then places the ribbon,
 * hearts and gift from left to right along the top edge, because each position depends on the
 * width of what stands before it.
 */
namespace CoreGame;

/// <summary>What somebody says: the name on a ribbon, the hearts beside it, the words on paper below.</summary>
public sealed class TalkPanel : Widget
{
    public static readonly Vector2 TextBox = new(1520, 168);
    /// <summary>
    /// Edge is half the panel's width, so x runs from -840 to 840 around the centre.
    /// </summary>
    private const float Height = 270, Edge = 840;

    private readonly Image ribbon;
    private readonly Label name, text;
    private Row hearts;
    private readonly Image gift, more;
    private readonly Widget heartPill, giftPill;

    public TalkPanel()
    {
        (Size, Position) = (new(Edge * 2, Height), new(0, -365));
        ribbon = Add(new Image(null) { Name = "speaker" });
        name = ribbon.Add(new Label("", Style.Title) { Position = new(0, 3) });
        heartPill = Add(new Pill { Name = "hearts" });
        // An empty row stands in until ShowFriendship replaces it, so that Update and Remove have
        // something to work on.
        hearts = heartPill.Add(new Row(6));
        giftPill = Add(new Pill { Name = "gift", Size = new(76, 62) });
        gift = giftPill.Add(new Image(null) { Size = new(44) });
        text = Add(new Label("", Style.Speech) { Size = TextBox, AtTop = true, Position = new(-4, -20), Name = "words" });
        more = Add(new Image(Icons.Get("more")) { Size = new(36), Name = "more", Visible = false });
    }

    public string Speaker { get => name.Text; set => name.Text = value; }
    /// <summary>True when the name stands on the right, because the speaker is shown there.</summary>
    public bool SpeaksOnRight { get; set; }
    public string Words { get => text.Text; set => text.Text = value; }
    /// <summary>How many letters of the words have been said.</summary>
    public int Said { get => text.Letters; set => text.Letters = value; }
    /// <summary>Points out that there is more to come.</summary>
    public bool HasMore { get => more.Visible; set => more.Visible = value; }

    /// <summary>How close somebody is, and whether the day's present has been given.</summary>
    public void ShowFriendship(NPCData resident)
    {
        // The old row is removed first, or rows would pile up with each call. The gift icon is
        // chosen only here, so a present given later shows after another call.
        hearts.Remove();
        hearts = heartPill.Add(new Hearts(resident, 44));
        gift.Picture = Icons.Get(resident.hasReceivedGift ? "gift" : "gift-empty");
        heartPill.Visible = giftPill.Visible = true;
    }

    public void HideFriendship() => heartPill.Visible = giftPill.Visible = false;

    protected override void Update()
    {
        ribbon.Visible = name.Text.Length > 0;
        // The left end of the free space, -770 at first. Without a name the ribbon takes no room
        // and the hearts start here.
        var end = 70 - Edge;
        if (ribbon.Visible)
        {
            name.Size = Vector2.Zero;
            // The width goes up to the next multiple of 20 within 260 to 760: a name 215 wide
            // gives 335, then 340. The ribbon's centre is then at -620, or 620 on the right, and
            // the hearts start at -430.
            var width = MathF.Ceiling(Math.Clamp(name.Layout.Size.X + 120, 260, 760) / 20) * 20;
            name.Size = new(width - 100, 66);
            ribbon.Picture = Shapes.Ribbon(new(width, 84));
            ribbon.Size = ribbon.Picture.Bounds.Size;
            ribbon.Position = new((end - 20 + width / 2) * (SpeaksOnRight ? -1 : 1), Height / 2 + 2);
            end += width;
        }
        // The row must be arranged before its size is read for the pill around it.
        hearts.Arrange();
        heartPill.Size = new(hearts.Size.X + 38, 62);
        heartPill.Position = new(end + heartPill.Size.X / 2, Height / 2 + 5);
        giftPill.Position = new(end + heartPill.Size.X + 14 + giftPill.Size.X / 2, Height / 2 + 5);
        // The mark rises by up to 8 and sinks back once a second, with its peak at the half
        // second.
        more.Position = new(Edge - 78, 62 - Height / 2 + MathF.Abs(MathF.Sin((float)(App.Time.Seconds % 1) * MathF.PI)) * 8);
    }

    protected override void Paint(Painter painter) => painter.Draw(Shapes.Panel(Size), Vector2.Zero);

    private sealed class Pill : Widget
    {
        protected override void Paint(Painter painter) => painter.Draw(Shapes.Pill(Size), Vector2.Zero);
    }
}
