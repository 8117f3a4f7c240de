/*
 * Open starts at the first frame; Next turns Frame into a block, unpacks up to it and returns one
 * frame, or false at the end. One block per channel is held in left and right, while last and
 * before carry the decoded samples that the next block's guesses start from. Frame may be moved
 * between calls, at the price of unpacking what lies between.
 */
namespace Engine;

/// <summary>Reads a recording frame by frame. Belongs to one source for good, so playing allocates nothing.</summary>
internal sealed class Unpacker
{
    private readonly float[] left = new float[Recording.BlockFrames], right = new float[Recording.BlockFrames];
    private readonly float[] last = new float[2], before = new float[2];
    private Recording? recording;
    private int unpacked;

    /// <summary>The frame that is read next.</summary>
    public int Frame { get; set; }

    public void Open(Recording recording)
    {
        this.recording = recording;
        Frame = 0;
        Rewind();
    }

    public bool Next(out float left, out float right)
    {
        left = right = 0;
        if (recording == null || Frame >= recording.Frames) return false;
        int block = Frame / Recording.BlockFrames;
        // The held block is unpacked - 1, and an earlier one can only be rebuilt from the start:
        // going from frame 70 back to 40 unpacks blocks 0 and 1 again.
        if (block < unpacked - 1) Rewind();
        while (unpacked <= block) Unpack();
        int place = Frame++ % Recording.BlockFrames;
        left = this.left[place];
        right = recording.Channels == 2 ? this.right[place] : left;
        return true;
    }

    private void Rewind()
    {
        unpacked = 0;
        Array.Clear(last);
        Array.Clear(before);
    }

    private void Unpack()
    {
        for (int channel = 0; channel < recording!.Channels; channel++)
        {
            var packed = recording.Packed.AsSpan((unpacked * recording.Channels + channel) * Recording.BlockBytes, Recording.BlockBytes);
            var samples = channel == 0 ? left : right;
            int kind = packed[0] >> 6;
            float step = Prediction.Step(packed[0] & 63), a = last[channel], b = before[channel];
            for (int i = 0; i < samples.Length; i++)
            {
                // Moves the sample's four bits to the top of a byte, so that shifting back carries
                // the sign: 13 becomes 208, which is -48 as an sbyte, then -3.
                int rest = (sbyte)(packed[1 + i / 2] << (i % 2 == 0 ? 4 : 0)) >> 4;
                (a, b) = (Prediction.Guess(kind, a, b) + rest * step, a);
                samples[i] = a;
            }
            (last[channel], before[channel]) = (a, b);
        }
        unpacked++;
    }
}
