namespace Tirovan.Engine;

/// <summary>Where the mixed sound goes: two channels at 48,000 frames a second.</summary>
public interface ISoundOutput : IDisposable
{
    /// <summary>Asks for more sound on a thread of its own, in whole blocks of a millisecond. False when nothing can be heard.</summary>
    bool Start(Action<Span<float>> fill);
}
