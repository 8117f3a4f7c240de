namespace Engine;

/// <summary>Two channels with a soft echo and a small room. In a loop every tail runs on into the beginning.</summary>
public sealed class StereoMix(int length, bool isLoop)
{
    private readonly float[] echo = new float[length], room = new float[length];

    public float[] Left { get; } = new float[length];
    public float[] Right { get; } = new float[length];

    /// <summary>Lays a sound in, placed and sent to echo and room as the tone says.</summary>
    public void Add(float[] sound, int start, Tone tone, double volume)
    {
        double angle = (tone.Pan + 1) * Math.PI / 4;
        float left = (float)(volume * Math.Sqrt(2) * Math.Cos(angle)), right = (float)(volume * Math.Sqrt(2) * Math.Sin(angle));
        float toEcho = (float)(volume * tone.Echo), toRoom = (float)(volume * tone.Room);
        for (int i = 0, at = start; i < sound.Length; i++, at++)
        {
            if (at >= length)
            {
                if (!isLoop) break;
                at -= length;
            }
            Left[at] += left * sound[i];
            Right[at] += right * sound[i];
            echo[at] += toEcho * sound[i];
            room[at] += toRoom * sound[i];
        }
    }

    /// <summary>Adds echo and room. A loop is sent through twice and only the second round is heard, when its own past rings on.</summary>
    public void Finish(double echoTime, double roomSize)
    {
        var space = new Room(echoTime, roomSize);
        for (int i = 0; isLoop && i < length; i++) space.Next(echo[i], room[i]);
        for (int i = 0; i < length; i++)
        {
            var (left, right) = space.Next(echo[i], room[i]);
            Left[i] += left;
            Right[i] += right;
        }
    }

    public void Scale(double factor)
    {
        for (int i = 0; i < length; i++)
        {
            Left[i] *= (float)factor;
            Right[i] *= (float)factor;
        }
    }
}
