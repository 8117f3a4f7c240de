using Engine;

namespace Assets;

/// <summary>
/// The air around rare monsters, stronger with every rarity: rising sparks, violet mist, a rising sun, and fire.
/// "aura_legendary_back_3" lies behind the monster, all others before it. Both have the same number of frames and stand on the ground like the monster.
/// </summary>
public sealed class AuraArt : IArtSource
{
    private const int Width = 48, Height = 52, Ground = 47, Frames = 12, RaysWidth = 68, RaysGround = 54;

    private static readonly uint[] embers = [Palette.Red[2], Palette.Red[3], Palette.Gold[3], Palette.Gold[4]];

    public string Texture => "main";

    public IEnumerable<Art> All() =>
    [
        .. Aura("aura_rare", frame => Rising(frame, 5, Palette.Blue, sway: 1)),
        .. Aura("aura_epic", Mist),
        .. Aura("aura_legendary", frame => Rising(frame, 7, Palette.Gold, sway: 2)),
        .. Effects.Frames("aura_legendary_back", Frames, (RaysWidth / 2f, RaysGround), Rays),
        .. Aura("aura_master", Embers),
        .. Aura("aura_master_back", Fire),
    ];

    private static IEnumerable<Art> Aura(string name, Func<int, Picture> draw) => Effects.Frames(name, Frames, (Width / 2f, Ground), draw);

    /// <summary>Each spark has its own column and its own time of birth; after the last frame all stand as in the first.</summary>
    private static Picture Rising(int frame, int sparks, uint[] ramp, float sway)
    {
        var aura = new Picture(Width, Height);
        for (int i = 0; i < sparks; i++)
        {
            float life = (frame / (float)Frames + i * 0.618f) % 1;
            float x = 5 + (i * 3 % sparks + 0.5f) / sparks * (Width - 10) + MathF.Sin(life * MathF.Tau + i) * sway;
            aura.Spark(x, Ground - 4 - life * 38, life is > 0.12f and < 0.75f ? 2 + (frame + i) % 5 / 4 : 1, ramp);
        }
        return aura;
    }

    private static Picture Mist(int frame)
    {
        var aura = Rising(frame, 6, Palette.Violet, sway: 2);
        Flames(aura, frame, 11, 18, -2, [Palette.Violet[2], Palette.Violet[3], Palette.Violet[4]]);
        return aura;
    }

    /// <summary>A sun rises behind the monster: its rays turn slowly and breathe.</summary>
    private static Picture Rays(int frame)
    {
        const int rays = 14;
        const float middle = RaysWidth / 2f;
        float time = frame / (float)Frames;
        var sun = new Picture(RaysWidth, RaysGround);
        for (int y = 0; y < sun.Height; y++)
            for (int x = 0; x < sun.Width; x++)
            {
                float right = x + 0.5f - middle, down = y + 0.5f - (RaysGround - 20), distance = MathF.Sqrt(right * right + down * down);
                float angle = MathF.Atan2(down, right), turn = (angle / MathF.Tau + 1) * rays + time;
                float longest = 30 + 4 * MathF.Sin(angle * 5 + time * MathF.Tau), beside = MathF.Abs(turn % 1 - 0.5f) / rays * MathF.Tau * distance;
                if (distance > 10 && beside < 4.4f * (1 - distance / longest)) sun[x, y] = Palette.Gold[distance < longest * 0.6f ? 4 : distance < longest * 0.8f ? 3 : 2];
            }
        return sun;
    }

    private static Picture Embers(int frame)
    {
        var aura = Rising(frame, 8, Palette.Red, sway: 3);
        Flames(aura, frame, 7, 14, -2, embers);
        return aura;
    }

    private static Picture Fire(int frame)
    {
        var aura = new Picture(Width, Height);
        Flames(aura, frame, 38, 22, 0, embers);
        return aura;
    }

    /// <summary>Tongues of fire on an arch: the colours go from the outside to the inside. All waves come round within the frames.</summary>
    private static void Flames(Picture aura, int frame, float tall, float halfWidth, int lower, uint[] colours)
    {
        float time = frame / (float)Frames * MathF.Tau;
        float Top(float x)
        {
            float right = (x + 0.5f - Width / 2f) / halfWidth;
            if (MathF.Abs(right) >= 1) return 0;
            float tongues = 0.72f + 0.17f * MathF.Sin(x * 0.95f + time) + 0.13f * MathF.Sin(x * 0.55f - time * 2 + 1);
            return tall * MathF.Sqrt(1 - right * right) * tongues;
        }
        for (int x = 0; x < Width; x++)
            for (int y = 0; y < Height; y++)
            {
                float up = Ground - lower - y, top = Top(x);
                if (up < -top * 0.12f || up > top || top < 2) continue;
                float depth = MathF.Min(top - up, MathF.Min(Top(x - 2) - up + 2, Top(x + 2) - up + 2));
                depth = MathF.Min(depth, (up + top * 0.12f) * 2 + 2);
                aura[x, y] = colours.At(depth < 2 ? 0 : depth < 3 + tall * 0.1f ? 1 : depth < 4 + tall * 0.25f ? 2 : 3);
            }
    }
}
