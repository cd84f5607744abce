namespace Tirovan.Engine;

/// <summary>Where the mixed sound goes: two channels at 48,000 frames a second.</summary>
public interface ISoundOutput : IDisposable
{
    /// <summary>Starts the output. It calls `fill` on a thread of its own, in whole blocks of a millisecond.
    /// Returns false when no sound can be played.</summary>
    bool Start(Action<Span<float>> fill);
}
