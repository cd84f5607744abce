using System.Globalization;

namespace CoreGame;

/// <summary>A way to stand, sit or move: the steps in which each frame is drawn, for every view.</summary>
public sealed class Pose(PoseText text)
{
    private readonly Step[][] front = Read(text.Front ?? text.All), left = Read(text.Left ?? text.All), back = Read(text.Back ?? text.All);

    /// <summary>The seconds for which a frame lasts; 0 when the frames follow the steps.</summary>
    public float Seconds => text.Seconds;
    /// <summary>True when the figure is drawn upright, then laid down with the head to the right.</summary>
    public bool Lying => text.Lying;

    /// <summary>The view in which the pose is drawn. Without the wanted view it is the one from the front, or else the left.</summary>
    public Direction Seen(Direction facing) => facing switch
    {
        Direction.back when back.Length > 0 => facing,
        Direction.left or Direction.right when left.Length > 0 => facing,
        _ => front.Length > 0 ? Direction.front : Direction.left,
    };

    public Step[][] Frames(Direction seen) => seen switch
    {
        Direction.back => back,
        Direction.front => front,
        _ => left,
    };

    private static Step[][] Read(string[][]? frames) => [.. (frames ?? []).Select(steps => steps.Select(Step.Read).ToArray())];

    /// <summary>One step of a frame: it draws a group of a look, or a drawing of its own.
    /// "body 1 0 2" draws the body's frame 1, moved 0 to the right and 2 down.</summary>
    public sealed record Step(string Draw, string Frame, float Right, float Down)
    {
        public static Step Read(string text)
        {
            var words = text.Split(' ');
            float Number(int at) => words.Length > at ? float.Parse(words[at], CultureInfo.InvariantCulture) : 0;
            return new(words[0], words.Length > 1 && words[1] != "-" ? words[1] : "", Number(2), Number(3));
        }
    }
}

/// <summary>A pose as it is written in its file.</summary>
public sealed record PoseText
{
    public string Note { get; set; } = "";
    public float Seconds { get; set; }
    public bool Lying { get; set; }
    public string[][]? All { get; set; }
    public string[][]? Front { get; set; }
    public string[][]? Left { get; set; }
    public string[][]? Back { get; set; }
}
