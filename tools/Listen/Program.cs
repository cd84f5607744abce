/*
 * Goes through the music and sound scores, skipping the instruments file and names not asked for.
 * A score without takes is played through Theme until it returns to its start; otherwise Effect
 * renders its takes, and each gets its own file. Both paths give interleaved stereo floats, which
 * Write measures and saves.
 */
using System.Diagnostics;
using System.Runtime.InteropServices;
using Tirovan.Engine;

// Writes scores as WAV files and prints length, peak, speed and loudness, so that a composer can hear and compare them
if (args is not [var folder, .. var wanted])
{
    Console.Error.WriteLine("usage: listen FOLDER [NAME...]\nWrites all or the named scores to WAV files.");
    return 1;
}

Directory.CreateDirectory(folder);
var (voice, stage) = (new Voice(12), new Stage());
var near = new Stage { Distance = 0.3f };
foreach (var file in Assets.List("music", "*.json").Concat(Assets.List("sounds", "*.json")))
{
    var name = Path.GetFileNameWithoutExtension(file);
    if (name == "instruments" || (wanted.Length > 0 && !wanted.Contains(name))) continue;
    var watch = Stopwatch.StartNew();
    ScoreFile.Use<Score>(file, score =>
    {
        if (score.Takes.Length == 0) Write(name, Round(score), watch);
        else foreach (var (i, take) in Effect.Render(score, voice, near).Index()) Write(i == 0 ? name : $"{name}{i + 1}", take, watch);
    });
}
return 0;

float[] Round(Score score)
{
    var theme = new Theme(score, voice, stage);
    var samples = new List<float>();
    // Tested after playing, so at least one part is gathered.
    do theme.Play(part => samples.AddRange(part));
    while (!theme.IsAtStart);
    return [.. samples];
}

void Write(string name, float[] samples, Stopwatch watch)
{
    var seconds = samples.Length / 2.0 / Stage.Rate;
    var speed = seconds / watch.Elapsed.TotalSeconds;
    Console.WriteLine(
        $"{name,-18} {seconds,6:0.00} s  peak {samples.Max(MathF.Abs):0.00}  RMS {Decibels(samples),5:0.0}  {speed,4:0} x real time");

    // Two channels of 32-bit float
    using var wav = new BinaryWriter(File.Create(Path.Combine(folder, name + ".wav")));
    // The size counts everything after itself: 4 bytes of WAVE, 24 of format chunk, 8 of data
    // header, then the samples, so 1000 samples give 4036.
    wav.Write([.. "RIFF"u8, .. BitConverter.GetBytes(36 + samples.Length * 4), .. "WAVEfmt "u8]);
    // Two little-endian 16-bit fields share one int: format 3 (float) with 2 channels, then 8-byte
    // frames with 32 bits.
    foreach (var number in new[] { 16, 3 | 2 << 16, Stage.Rate, Stage.Rate * 8, 8 | 32 << 16 }) wav.Write(number);
    wav.Write([.. "data"u8, .. BitConverter.GetBytes(samples.Length * 4)]);
    wav.Write(MemoryMarshal.AsBytes<float>(samples));
}

// The small addend keeps silence at -120 dB instead of minus infinity.
static double Decibels(float[] samples) => 10 * Math.Log10(samples.Average(sample => (double)sample * sample) + 1e-12);
