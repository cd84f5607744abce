namespace Tirovan.Engine;

/// Where the mixed sound goes: two channels at 48,000 frames a second.
public interface ISoundOutput : IDisposable
{
    /// Asks for more sound on a thread of its own, in whole blocks of a millisecond. False when nothing can be heard.
    bool Start(Action<Span<float>> fill);
}
