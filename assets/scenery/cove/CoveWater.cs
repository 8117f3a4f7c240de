using Engine;
using static System.MathF;

namespace Assets;

/// <summary>The open water with light from above, distant stacks of rock, and bubbles.</summary>
public static class CoveWater
{
    private static readonly uint[] water = CoveColours.Water;

    public static Painting Depth()
    {
        var tile = Painting.Seamless(384, 472).Sky(water, 150, 470);
        for (int beam = 0; beam < 7; beam++)
            for (int y = 120; y < tile.Height - 40; y++)
            {
                float left = beam * tile.Period / 7f + y * .34f, width = (8 + Grain.Chance(beam, 3) * 16) * (1 + y * .001f);
                float strength = Floor(Math.Clamp((tile.Height - 40 - y) / 150f, 0, 1) * 4) / 4;
                for (int x = (int)left; x < left + width; x++) tile[x, y] = Palette.Mix(tile[x, y], water[1], .17f * strength);
            }
        return tile.Close();
    }

    public static Painting Stacks(int kind)
    {
        var picture = new Painting(220, 320);
        var shades = CoveColours.Far.Towards(water[3], .50f);
        (int X, int Half, int Top)[] stacks = kind == 1 ? [(46, 26, 96), (118, 20, 170), (182, 30, 120)] : [(36, 22, 168), (104, 34, 74), (190, 20, 188)];
        return picture.Clusters(9, 12, kind * 3, (x, y, luck) =>
        {
            int step = 0;
            foreach (var stack in stacks)
            {
                float down = (y - stack.Top) / (picture.Height - stack.Top);
                if (down < 0) continue;
                float across = (x - stack.X) / (stack.Half * (.55f + .7f * down) + (Grain.Smooth(y / 22f, stack.X, 0, 5) - .5f) * 14);
                if (Abs(across) >= 1) continue;
                int shade = across < -.3f ? 3 : across < .35f ? 2 : 1;
                step = Math.Max(step, luck < .12f && shade > 1 ? shade - 1 : shade);
            }
            return step > 0 ? shades[step] : 0;
        });
    }

    public static Painting Bubble(int size)
    {
        int radius = size + 1;
        float middle = radius + .5f;
        var bubble = new Painting(radius * 2 + 1, radius * 2 + 1);
        bubble.Disc(middle, middle, middle, middle, water[1]);
        bubble.Disc(middle, middle, radius - .5f, radius - .5f, water[2]);
        bubble.Row(radius - 1, radius - 1, size > 1 ? 2 : 1, Picture.Pixel(0xfff8e4));
        return bubble;
    }
}
