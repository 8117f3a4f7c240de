/*
 * Gives each channel its own Packer, whose last and before carry the two newest decoded samples
 * from block to block. Block picks a predictor with LargestRest, then lets Try code the samples at
 * up to five step sizes. Errors are measured on what Unpacker will rebuild, so both must compute
 * alike.
 */
namespace Engine;

/// <summary>Packs samples block by block: takes the predictor that leaves least, tries a few steps and keeps what comes out nearest.</summary>
internal sealed class Packer
{
    private readonly sbyte[] trial = new sbyte[Recording.BlockFrames], best = new sbyte[Recording.BlockFrames];
    private float last, before;

    public static byte[] Pack(float[][] channels)
    {
        int frames = channels[0].Length;
        var packed = new byte[Recording.SizeOf(frames, channels.Length)];
        for (int channel = 0; channel < channels.Length; channel++)
        {
            var packer = new Packer();
            // Blocks of the channels alternate: in stereo the left ones start at bytes 0, 34, 68
            // and the right ones at 17, 51, 85.
            int place = channel * Recording.BlockBytes;
            for (int start = 0; start < frames; start += Recording.BlockFrames, place += channels.Length * Recording.BlockBytes)
                packer.Block(channels[channel].AsSpan(start, Math.Min(Recording.BlockFrames, frames - start)), packed.AsSpan(place, Recording.BlockBytes));
        }
        return packed;
    }

    private void Block(ReadOnlySpan<float> sound, Span<byte> packed)
    {
        int kind = 0;
        float rest = float.MaxValue, least = float.MaxValue;
        for (int i = 0; i < Prediction.Kinds; i++)
            if (LargestRest(i, sound) is var largest && largest < rest) (kind, rest) = (i, largest);
        (int Step, float Last, float Before) chosen = default;
        // Finds the smallest step that covers the rest 7.5 times over: 0.5 gives 4 * log2(2184.5)
        // = 44.4, so 45, and steps 45 down to 41 are tried. The tiny addend keeps the logarithm
        // finite for silence, which lands on step 0.
        int coarse = Math.Clamp((int)MathF.Ceiling(4 * MathF.Log2(rest / 7.5f * 32768 + 1e-9f)), 0, Prediction.Steps - 1);
        for (int step = coarse; step >= Math.Max(0, coarse - 4); step--)
        {
            float error = Try(kind, step, sound, least, out float endLast, out float endBefore);
            if (error >= least) continue;
            least = error;
            chosen = (step, endLast, endBefore);
            trial.CopyTo(best, 0);
        }
        (last, before) = (chosen.Last, chosen.Before);
        packed[0] = (byte)(kind << 6 | chosen.Step);
        // Even samples take the low half of a byte, odd ones the high half: -3 becomes 13, or 208
        // in the high half. The OR relies on the array starting out zeroed.
        for (int i = 0; i < sound.Length; i++) packed[1 + i / 2] |= (byte)((best[i] & 15) << (i % 2 * 4));
    }

    private float LargestRest(int kind, ReadOnlySpan<float> sound)
    {
        float a = last, b = before, largest = 0;
        foreach (float value in sound)
        {
            largest = Math.Max(largest, Math.Abs(value - Prediction.Guess(kind, a, b)));
            (a, b) = (value, a);
        }
        return largest;
    }

    private float Try(int kind, int step, ReadOnlySpan<float> sound, float least, out float a, out float b)
    {
        (a, b) = (last, before);
        float size = Prediction.Step(step), error = 0;
        for (int i = 0; i < sound.Length && error < least; i++)
        {
            float guess = Prediction.Guess(kind, a, b);
            // LargestRest guesses from the true samples but this loop from decoded ones, so a rest
            // can still exceed four bits and must be clamped.
            float rest = Math.Clamp(MathF.Round((sound[i] - guess) / size), -8, 7);
            trial[i] = (sbyte)rest;
            (a, b) = (guess + rest * size, a);
            error += (sound[i] - a) * (sound[i] - a);
        }
        return error;
    }
}
