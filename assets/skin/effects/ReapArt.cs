using Engine;

namespace Assets;

/// <summary>A scythe rises out of the mist, draws back and strikes. The game counts on the blow falling after the twentieth frame.</summary>
public sealed class ReapArt : IArtSource
{
    private const int Size = 76, Frames = 26, Blow = 20;

    public string Texture => "main";

    public IEnumerable<Art> All() => Effects.Frames("reap", Frames, (Size / 2, Size - 8), Draw);

    private static Picture Draw(int frame)
    {
        var picture = new Picture(Size, Size);
        float angle = frame < 6 ? 0.1f : frame < 16 ? 0.1f + 0.9f * Ease((frame - 6) / 10f) : frame <= Blow ? 1 - 2.5f * Ease((frame - 16) / 4f) : -1.5f;
        if (frame is > 17 and < Blow + 3) Trail(picture, angle, frame > Blow ? frame - Blow : 0);
        float shown = frame < 6 ? (frame + 1) / 6f : frame <= Blow + 1 ? 1 : 1 - (frame - Blow - 1) / 4f;
        if (shown > 0) picture.Lay(Scythe(angle, shown), 0, 0);
        return picture;
    }

    private static float Ease(float part) => part * part * (3 - 2 * part);

    /// <summary>Drawn anew for every angle, since turned pixels fray. It condenses from its ends to its middle and dissolves likewise.</summary>
    private static Picture Scythe(float angle, float shown)
    {
        var scythe = new Picture(Size - 2, Size - 2);
        var (sin, cos) = MathF.SinCos(angle);
        for (int y = 0; y < scythe.Height; y++)
            for (int x = 0; x < scythe.Width; x++)
            {
                float right = x + 0.5f - Size / 2f, up = Size * 0.62f - y;
                float along = up * cos + right * sin, across = right * cos - up * sin;
                if (shown < 1 && Grain.Chance(x / 3, y / 2, 9) > shown) continue;
                if (MathF.Abs(across) < 1.3f && along is > -24 and < 31) scythe[x, y] = Palette.Plum[across < 0 ? 3 : 1];
                // the blade is what a circle leaves of another one
                float outer = Length(across + 13, along - 13), inner = Length(across + 15, along - 6);
                if (across < 1.5f && along > 12 && outer < 19 && inner > 20.5f) scythe[x, y] = Palette.Steel[outer > 17.5f ? 4 : inner < 22 ? 1 : 3];
            }
        return scythe.Outlined();
    }

    /// <summary>A crescent, broad at the blade and thin where the blow began.</summary>
    private static void Trail(Picture picture, float angle, int gone)
    {
        const float sweep = 1.9f, reach = 31;
        for (int y = 0; y < Size; y++)
            for (int x = 0; x < Size; x++)
            {
                float right = x + 0.5f - Size / 2f, up = Size * 0.62f - y, distance = Length(right, up), behind = (MathF.Atan2(right, up) - angle + 0.6f) / sweep;
                if (behind is < 0 or > 1) continue;
                float thick = (11 - gone * 4) * (1 - behind), inwards = reach - distance;
                if (inwards >= 0 && inwards < thick) picture[x, y] = Palette.Violet[inwards < thick * 0.35f ? 4 : inwards < thick * 0.75f ? 3 : 2];
            }
    }

    private static float Length(float x, float y) => MathF.Sqrt(x * x + y * y);
}
