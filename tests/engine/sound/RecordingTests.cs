using CsCheck;
using Engine;

namespace Tests;

public class RecordingTests
{
    private static float[] Music(int frames, int seed)
    {
        var random = new Random(seed);
        return [.. Enumerable.Range(0, frames).Select(i => (float)(0.4 * Math.Sin(i * 0.05) + 0.2 * Math.Sin(i * 0.31 + seed) + 0.02 * random.NextDouble()))];
    }

    [Fact]
    public void Packed_sound_stays_near_the_original()
    {
        float[] left = Music(5001, 1), right = Music(5001, 2);
        var recording = ClipFile.Read(ClipFile.Write(Recording.Pack(Synthesiser.Rate, left, right)))[0];
        Assert.True(recording.Packed.Length < left.Length * 1.1);
        var sound = new Unpacker();
        sound.Open(recording);
        double error = 0, power = 0;
        for (int i = 0; i < left.Length; i++)
        {
            Assert.True(sound.Next(out float a, out float b));
            error += Math.Pow(a - left[i], 2) + Math.Pow(b - right[i], 2);
            power += Math.Pow(left[i], 2) + Math.Pow(right[i], 2);
        }
        Assert.False(sound.Next(out _, out _));
        Assert.True(error < power * 0.0002, $"noise only {10 * Math.Log10(power / error):0} dB below the sound");
    }

    [Fact]
    public void Any_frame_can_be_sought()
    {
        var recording = Recording.Pack(Synthesiser.Rate, Music(1000, 3));
        var sound = new Unpacker();
        sound.Open(recording);
        var all = Enumerable.Range(0, 1000).Select(_ => { sound.Next(out float value, out float _); return value; }).ToList();
        Gen.Int[0, 999].Sample(frame =>
        {
            sound.Frame = frame;
            return sound.Next(out float value, out _) && value == all[frame];
        }, iter: 200, threads: 1);
    }

    [Fact]
    public void A_damaged_file_is_refused_or_still_plays()
    {
        byte[] file = ClipFile.Write(Recording.Pack(Synthesiser.Rate, Music(300, 4)), Recording.Pack(Synthesiser.Rate, Music(100, 5)));
        Gen.Select(Gen.Int[0, file.Length - 1], Gen.Byte, Gen.Bool).Sample((place, value, cut) =>
        {
            byte[] damaged = cut ? file[..place] : [.. file];
            if (!cut) damaged[place] = value;
            try
            {
                var sound = new Unpacker();
                foreach (var take in ClipFile.Read(damaged))
                {
                    sound.Open(take);
                    while (sound.Next(out _, out _)) { }
                }
            }
            catch (InvalidDataException) { }
        }, iter: 2000, threads: 1);
    }
}
