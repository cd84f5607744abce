namespace Tirovan.Engine;

public enum TextAlign { Left, Center, Right }

public sealed record TextStyle(float Size, FontWeight Weight, Color Color, TextAlign Align = TextAlign.Left)
{
    /// <summary>The distance from one line to the next, as a multiple of the font size.</summary>
    public float LineHeight { get; init; } = 1.3f;
    /// <summary>A text that is too long for its box shrinks to this size; then it ends with an ellipsis.</summary>
    public float SmallestSize { get; init; } = 26;
    public int MaxLines { get; init; } = int.MaxValue;
    /// <summary>True while the player writes the text: then its words stay where they are when he goes on.</summary>
    public bool IsTyped { get; init; }

    public TextStyle Centered => this with { Align = TextAlign.Center };
    public TextStyle Right => this with { Align = TextAlign.Right };
}
