/*
 * Counts the steps since the call began, and from that one number derives the dots, the ringing
 * sound and the waves around the face. Update runs the answered action once the time is up, while
 * the button runs hangUp; what happens next is up to the caller who passed them in.
 */
namespace CoreGame;

/// <summary>Shows that the phone rings, until the resident answers or the player hangs up.</summary>
public sealed class Ringing : Widget
{
    /// <summary>
    /// The dots run from 2 to 6, one more every 50 steps. The sound comes with an even number of
    /// dots, so it rings at steps 0, 100 and 200 before the answer at 250.
    /// </summary>
    private const int Steps = 250, StepsPerDot = 50, Waves = 3;
    private static readonly Vector2 face = new(0, 130);
    private readonly long start = App.Time.StepCount;
    private readonly string calling;
    private readonly Action answered;
    private readonly Label nameText;
    private readonly Picture screen;
    private int dots;

    public Ringing(NPCData resident, Vector2 size, Action answered, Action hangUp)
    {
        (Size, this.answered, calling) = (size, answered, TextLibrary.showText("tX_calling", resident.GetName));
        // The background does not change, so it is recorded once here and Paint just draws the
        // recording.
        screen = Picture.Record(Box, painter =>
        {
            painter.Fill(Box, Palette.Get("indigo", 3), 30);
            painter.DottedOutline(Box.Grow(-16), Palette.Get("indigo", 2), 6, 17, 20);
        });
        Add(new SenderFace(resident.icon, 230) { Position = face });
        nameText = Add(new Label(calling, Style.Title) { Size = new(1000, 64), Position = new(0, -140) });
        Add(new PushButton(TextLibrary.showText("tX_hangUp"), hangUp, ButtonKind.Leave)
        {
            Name = "hang up", Icon = Icons.Get("app-calls"), Size = new(380, 96), Position = new(0, -270),
        });
    }

    private int Elapsed => (int)(App.Time.StepCount - start);

    protected override void Update()
    {
        if (Elapsed >= Steps)
        {
            answered();
            return;
        }
        var now = Elapsed / StepsPerDot + 2;
        // dots starts at 0 and now at 2, so the first update already sets the text and rings.
        // After that, text and sound wait for the next dot.
        if (now == dots) return;
        (dots, nameText.Text) = (now, calling + new string('.', now));
        if (now % 2 == 0) soundLibrary.playSound(soundEnum.electronicOpen);
    }

    /// <summary>It has the focus, so that no hasty key hangs up.</summary>
    protected override void PaintFocus(Painter painter) { }

    protected override void Paint(Painter painter)
    {
        painter.Draw(screen, Vector2.Zero);
        for (var i = 0; i < Waves; i++)
        {
            // The waves are a third of a cycle apart, and a cycle takes 100 steps. At step 50 they
            // are at about 0.5, 0.83 and 0.17; the one at 0.5 has the radius 120 + 55 = 175 and
            // half of its first strength.
            var way = (Elapsed / 100f + i / (float)Waves) % 1;
            painter.Circle(face, 120 + way * 110, Palette.Get("teal", 2).Fade(0.5f * (1 - way)));
        }
    }
}
