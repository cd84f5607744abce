/*
 * Fits names to the boards of a piece and records them over its picture. Write has Fit size, place
 * and colour the words, then draws the given picture with the texts on top. Lights reads the same
 * boards, so both need a board for every name.
 */
namespace CoreGame;

/// <summary>Writes names on the blank boards of houses, carts and signposts.</summary>
public static class Signs
{
    public static Picture Write(SceneLine line, Piece piece, Picture picture)
    {
        if (line.Signs.Length == 0) return picture;
        var layouts = line.Signs.Select((name, i) => Fit(piece, picture, i, Words(name))).ToArray();
        return Picture.Record(picture.Bounds, painter =>
        {
            painter.Draw(picture, Vector2.Zero);
            foreach (var (text, at, color) in layouts)
            {
                // Moving to the board's centre first makes the mirroring and turning happen around
                // it, not around the picture's origin.
                painter.Push(at);
                if (line.Has("flip")) painter.Mirror();
                if (piece.SignTurn != 0) painter.Turn(-piece.SignTurn);
                painter.Text(text, Vector2.Zero, color);
                painter.Pop();
            }
        });
    }

    /// <summary>The lights on the boards, so that names can be read after dark, too.</summary>
    public static IEnumerable<float[]> Lights(SceneLine line, Piece piece) =>
        line.Signs.Select((_, i) => piece.Board(i)!.Value).Select(board => (float[])[board.Center.X, board.Center.Y, board.Width * 0.7f]);

    /// <summary>
    /// A name other than the player's is tried as a text key, and stands as it is when the library
    /// has nothing for it.
    /// </summary>
    private static string Words(string name) => (name == TextDisplayHelper.PlayerName ? Opening.NameOnDoor
        : TextLibrary.showText(name) is { Length: > 0 } text ? text : name).ToUpperInvariant();

    private static (TextLayout Text, Vector2 At, Color Color) Fit(Piece piece, Picture picture, int index, string words)
    {
        // Index 0 goes with the mark "sign", index 1 with "sign2".
        var (id, b) = (index == 0 ? "sign" : $"sign{index + 1}", piece.Board(index)!.Value);
        var (width, height) = (b.Width * Painter.DrawingUnits, b.Height * Painter.DrawingUnits);
        // A fill of 100, 100, 100 sums to 300 and takes sun1; a sum of 420 or more, or no mark,
        // takes clay4.
        var dark = picture.Marks.TryGetValue(id, out var mark) && mark.Fill is var f && f.R + f.G + f.B < 420;
        var color = Palette.Get(dark ? "sun1" : "clay4");
        var style = new TextStyle(height * 0.74f, FontWeight.ExtraBold, color, TextAlign.Center) { SmallestSize = 4, MaxLines = 1 };
        return (TextLayout.Of(words, style, new(width * 0.9f, height)), b.Center * Painter.DrawingUnits, color);
    }
}
