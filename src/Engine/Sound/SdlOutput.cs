/*
 * Start opens the default playback device and gives SDL the static callback Feed, with a handle
 * that leads back to this object. From then on SDL's thread asks for bytes, and Feed has them
 * mixed into one reused buffer and puts them into the stream. Dispose takes all this down, also
 * after a failed start.
 */
using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using SDL;
using static SDL.SDL3;

namespace Tirovan.Engine;

/// <summary>The computer's own loudspeaker; when the player plugs in headphones, the sound moves there by itself.</summary>
internal sealed unsafe class SdlOutput : ISoundOutput
{
    private readonly float[] samples = new float[Limiter.Block * 2 * 100];
    private Action<Span<float>>? fill;
    private SDL_AudioStream* stream;
    private GCHandle self;

    public bool Start(Action<Span<float>> fill)
    {
        this.fill = fill;
        // The handle also keeps this object from being collected while only SDL refers to it.
        self = GCHandle.Alloc(this);
        var format = new SDL_AudioSpec { format = SDL_AUDIO_F32, channels = 2, freq = Stage.Rate };
        if (SDL_InitSubSystem(SDL_InitFlags.SDL_INIT_AUDIO) && HasCard())
            stream = SDL_OpenAudioDeviceStream(SDL_AUDIO_DEVICE_DEFAULT_PLAYBACK, &format, &Feed, GCHandle.ToIntPtr(self));
        // The device opens paused, so it must be resumed before Feed is called for sound.
        if (stream != null && SDL_ResumeAudioStreamDevice(stream)) return true;
        Log.Info($"The game goes on without sound: {(SDL_GetError() is { Length: > 0 } error ? error : "there is no sound card")}");
        Dispose();
        return false;
    }

    /// <summary>True when there is a sound card. Without one ALSA would fill the console with error messages.</summary>
    private static bool HasCard() => SDL_GetCurrentAudioDriver() != "alsa" || Directory.Exists("/dev/snd");

    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    private static void Feed(nint self, SDL_AudioStream* stream, int needed, int total)
    {
        var output = (SdlOutput)GCHandle.FromIntPtr(self).Target!;
        for (var left = needed / sizeof(float); left > 0;)
        {
            const int block = Limiter.Block * 2;
            // Rounds up to whole blocks: 1000 bytes are 250 samples, so 3 blocks or 288 samples
            // are mixed, and the surplus waits in the stream. More than 9600 samples take several
            // rounds.
            var part = output.samples.AsSpan(0, Math.Min((left + block - 1) / block * block, output.samples.Length));
            output.fill!(part);
            fixed (float* start = part) SDL_PutAudioStreamData(stream, (nint)start, part.Length * sizeof(float));
            left -= part.Length;
        }
    }

    public void Dispose()
    {
        // Waits until the sound thread has left Feed
        if (stream != null) SDL_DestroyAudioStream(stream);
        stream = null;
        // Only after the stream is gone, because Feed finds its object through this handle.
        if (self.IsAllocated) self.Free();
        SDL_QuitSubSystem(SDL_InitFlags.SDL_INIT_AUDIO);
    }
}
