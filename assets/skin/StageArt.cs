/*
 * Yields one still stage for each rarity, eight frames each of rays and sparks, and a small dark
 * slot. `All` hands out functions that paint when called. Discs and rays are measured from the
 * same centre, x 98 and y 60, so the frames fit when laid over a stage.
 */
using Engine;

namespace Assets;

/// <summary>The stage on which a new monster is shown: discs in the colour of its rarity, rays that turn over them, sparks on top.</summary>
public sealed class StageArt : IArtSource
{
    private const int Width = 196, Height = 114, CentreY = 60, Frames = 8;

    public string Texture => "main";

    public IEnumerable<Art> All()
    {
        foreach (var (rarity, ramp) in Palette.Rarities) yield return new(Shelves.Gui, "stage_" + rarity, () => Discs(ramp));
        for (int i = 0; i < Frames; i++)
        {
            // The functions run later and would share the loop's one `i`; the copy keeps each
            // frame's own number.
            int frame = i;
            yield return new(Shelves.Gui, $"sunburst_{frame}", () => Sunburst(frame));
            yield return new(Shelves.Gui, $"stage_sparks_{frame}", () => Sparks(frame));
        }
        yield return new(Shelves.Gui, "dice_slot", DiceSlot);
    }

    private static Picture Discs(uint[] ramp)
    {
        var stage = new Picture(Width, Height);
        for (int y = 0; y < Height; y++)
            for (int x = 0; x < Width; x++)
            {
                float distance = MathF.Sqrt(MathF.Pow(x + 0.5f - Width / 2f, 2) + MathF.Pow(y - CentreY, 2));
                stage[x, y] = ramp[distance < 46 ? 2 : distance < 78 ? 1 : 0];
            }
        return stage;
    }

    /// <summary>Clear cream, so that the same rays suit every rarity.</summary>
    private static Picture Sunburst(int frame)
    {
        var rays = new Picture(Width, Height);
        for (int y = 0; y < Height; y++)
            for (int x = 0; x < Width; x++)
            {
                // The circle falls into 20 parts, and every second one is a ray. Adding 40 keeps
                // `turn` positive, so the cast below rounds down all the way round. Each frame
                // adds a quarter of a part; eight make two parts, one ray and one gap, so the last
                // frame leads back to the first.
                float turn = MathF.Atan2(y - CentreY, x + 0.5f - Width / 2f) / MathF.Tau * 20 + 40 + frame * 2f / Frames;
                if ((int)turn % 2 == 0) rays[x, y] = Palette.Clear(Palette.Text, 36);
            }
        return rays;
    }

    private static Picture Sparks(int frame)
    {
        var sparks = new Picture(Width, Height);
        for (int i = 0; i < 22; i++)
        {
            // Over the eight phases the size runs 0, 1, 2, 3, 2, 1, 0, 0. The step of 3 sets the
            // sparks apart in time, while their places depend on `i` alone and stay fixed from
            // frame to frame.
            int phase = (frame + i * 3) % Frames, size = phase < 4 ? phase : Math.Max(0, 6 - phase);
            if (size > 0) sparks.Spark(5 + Grain.Chance(i, 1, 5) * (Width - 10), 5 + Grain.Chance(i, 2, 5) * (Height - 10), size, Palette.Gold);
        }
        return sparks;
    }

    private static Picture DiceSlot()
    {
        var slot = new Picture(11, 11);
        slot.Stepped(1, 1, 9, 9, Palette.Ink[0], 1);
        slot.Fill(2, 2, 7, 7, Palette.Ink[2]);
        return slot;
    }
}
