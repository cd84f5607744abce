namespace CoreGame;

/// <summary>The frames of somebody's pose. Each is composed when it is first seen, then kept.</summary>
public sealed class Clip(Look look, Pose pose, Direction facing, bool blink)
{
    private readonly Direction seen = pose.Seen(facing);
    private readonly Picture?[] frames = new Picture?[pose.Frames(pose.Seen(facing)).Length];

    public int Length => frames.Length;
    /// <summary>The seconds for which a frame lasts; 0 when the frames follow the steps.</summary>
    public float Seconds => pose.Seconds;
    /// <summary>How much lower the hands are than on a person who stands.</summary>
    public float Down(int frame) => Array.Find(pose.Frames(seen)[frame], static step => step.Draw == "body")?.Down ?? 0;
    public Picture this[int frame] => frames[frame] ??= FigureArt.Compose(look, pose, frame, seen, blink);

    public void Prepare(float density, Color light)
    {
        for (var i = 0; i < Length; i++) this[i].Prepare(density, light);
    }
}
