/*
 * Each curve maps the elapsed share of a movement to the share of the way covered, with 0 at the
 * start and 1 at the end. OutElastic alone bounds its input; the others expect t to lie from 0 to
 * 1 already.
 */
namespace Tirovan.Engine;

/// <summary>Curves from 0 to 1 that make a movement start or end softly.</summary>
public static class Ease
{
    public static readonly Func<float, float> Linear = t => t;
    public static readonly Func<float, float> InQuad = t => t * t;
    public static readonly Func<float, float> OutQuad = t => t * (2 - t);
    public static readonly Func<float, float> InOutQuad = t => t < 0.5f ? 2 * t * t : 1 - 2 * (1 - t) * (1 - t);
    public static readonly Func<float, float> InCubic = t => t * t * t;
    public static readonly Func<float, float> OutCubic = t => 1 - MathF.Pow(1 - t, 3);
    public static readonly Func<float, float> InOutSine = t => (1 - MathF.Cos(MathF.PI * t)) / 2;
    /// <summary>Shoots a little past the goal and comes back.</summary>
    public static readonly Func<float, float> OutBack = t => 1 + 2.7f * MathF.Pow(t - 1, 3) + 1.7f * MathF.Pow(t - 1, 2);
    /// <summary>
    /// At t = 1 the formula would give about 1.0005, so the ends are returned exactly.
    /// </summary>
    public static readonly Func<float, float> OutElastic =
        t => t is <= 0 or >= 1 ? Math.Clamp(t, 0, 1) : 1 + MathF.Pow(2, -10 * t) * MathF.Sin((t * 10 - 0.75f) * MathF.Tau / 3);
    public static readonly Func<float, float> OutBounce = Bounce;

    private static float Bounce(float t)
    {
        // Strength is length squared, so the first arc reaches 1 at t = 1 / 2.75. Each later arc
        // shifts t to its own lowest point and meets its neighbour at 1: at t = 2 / 2.75 the
        // second gives 0.25 + 0.75.
        const float strength = 7.5625f, length = 2.75f;
        return t switch
        {
            < 1 / length => strength * t * t,
            < 2 / length => strength * (t -= 1.5f / length) * t + 0.75f,
            < 2.5f / length => strength * (t -= 2.25f / length) * t + 0.9375f,
            _ => strength * (t -= 2.625f / length) * t + 0.984375f,
        };
    }
}
