namespace Engine;

/// <summary>
/// Sound packed to four bits a sample. In blocks of 32, a predictor guesses each sample from the two before it, and only the
/// rest is kept. A piece of music stays packed in memory and is unpacked while it plays.
/// </summary>
public sealed class Recording
{
    internal const int BlockFrames = 32, BlockBytes = 1 + BlockFrames / 2;
    private const uint Mark = 0x31646e73;

    public int Rate { get; }
    public int Channels { get; }
    public int Frames { get; }
    public double Seconds => (double)Frames / Rate;
    internal byte[] Packed { get; }

    internal Recording(int rate, int channels, int frames, byte[] packed)
    {
        (Rate, Channels, Frames, Packed) = (rate, channels, frames, packed);
        if (channels is < 1 or > 2 || rate <= 0 || frames <= 0 || packed.Length != SizeOf(frames, channels))
            throw new InvalidDataException("damaged sound");
    }

    /// <param name="channels">One for a sound in the middle, or left and right.</param>
    public static Recording Pack(int rate, params float[][] channels) =>
        new(rate, channels.Length, channels[0].Length, Packer.Pack(channels));

    internal static int SizeOf(int frames, int channels) => (frames + BlockFrames - 1) / BlockFrames * channels * BlockBytes;

    public void Write(BinaryWriter file)
    {
        file.Write(Mark);
        file.Write(Rate);
        file.Write(Channels);
        file.Write(Frames);
        file.Write(Packed);
    }

    public static Recording Read(BinaryReader file)
    {
        if (file.ReadUInt32() != Mark) throw new InvalidDataException("no sound");
        int rate = file.ReadInt32(), channels = file.ReadInt32(), frames = file.ReadInt32();
        if (channels is < 1 or > 2 || frames is <= 0 or > 100_000_000) throw new InvalidDataException("damaged sound");
        return new Recording(rate, channels, frames, file.ReadBytes(SizeOf(frames, channels)));
    }
}
