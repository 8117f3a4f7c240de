namespace Vostle;

/// <summary>Gathers time and tells how many frames are due.</summary>
internal struct FrameClock
{
    public float time;

    /// <summary>0 until more than one frame's time has gathered; the rest is kept.</summary>
    public int Due(float dt, float fps)
    {
        float spf = 1 / fps;
        time += dt;
        return time > spf ? (int)(time / spf) : 0;
    }

    public void Spend(int frames, float fps) => time -= frames / fps;
}
