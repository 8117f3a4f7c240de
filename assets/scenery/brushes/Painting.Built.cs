namespace Assets;

public sealed partial class Painting
{
    /// <summary>A hewn block: light upper and left edges, dark lower and right ones.</summary>
    public void Block(int x, int y, int width, int height, uint[] ramp, int step)
    {
        uint light = ramp[Math.Min(step + 1, ramp.Length - 1)], dark = ramp[Math.Max(0, step - 1)];
        Fill(x, y, width, height, ramp[step]);
        Column(x, y, height, light);
        Column(x + width - 1, y, height, dark);
        Row(x, y + height - 1, width, dark);
        Row(x, y, width, light);
    }

    /// <summary>
    /// A calm brick wall: bricks differ by half a step and joints show only in patches, since whole steps look like camouflage.
    /// Over a given period whole bricks fit, so that walls join.
    /// </summary>
    public void Bricks(int left, int top, int width, int height, uint[] ramp, int step, (int Width, int Height) brick,
        int period, int seed, float odd, float joints, int courseTop = 0)
    {
        int perPeriod = period / brick.Width;
        for (int y = top; y < top + height; y++)
            for (int x = left; x < left + width; x++)
            {
                int course = (int)MathF.Floor((y - courseTop) / (float)brick.Height);
                int shifted = x + (course % 2 == 0 ? 0 : brick.Width / 2), column = (int)MathF.Floor(shifted / (float)brick.Width);
                if (perPeriod > 0) column = (column % perPeriod + perPeriod) % perPeriod;

                float luck = Grain.Chance(column, course, seed);
                uint colour = luck < odd * .6f ? ramp.Between(step, step - 1, .55f) : luck > 1 - odd * .4f ? ramp.Between(step, step + 1, .45f) : ramp[step];
                float patch = Grain.Smooth((perPeriod > 0 ? column * brick.Width : x) / 24f, course * brick.Height / 12f,
                    perPeriod > 0 ? Math.Max(1, period / 24) : 0, seed + 1);
                bool joint = shifted % brick.Width == 0 || (y - courseTop) % brick.Height == 0;
                this[x, y] = joint && patch < joints ? ramp.Between(step, step - 1, .8f) : colour;
            }
    }

    /// <summary>Upright planks with a grain, the left edge of each lit.</summary>
    public void Boards(int left, int top, int width, int height, uint[] ramp, int step, int board, int seed)
    {
        for (int y = top; y < top + height; y++)
            for (int x = left; x < left + width; x++)
            {
                int number = (x - left) / board, within = (x - left) % board;
                float luck = Grain.Cluster(x, y, 1.7f, 15, 0, seed + number).Luck;
                int shade = step - (Grain.Chance(number, 3, seed) < .3f ? 1 : 0) + (luck < .2f ? -1 : luck > .86f ? 1 : 0);
                if (within == 0) shade = step + 1;
                if (within == board - 1) shade = step - 1;
                this[x, y] = ramp.At(shade);
            }
    }

    /// <summary>Flagstones of a seamless floor, with a lit upper edge and joints in patches. <paramref name="level"/> tells the step of the ramp at a place.</summary>
    public void Slabs(int top, int bottom, float width, float height, uint[] ramp, int seed, float joints, Func<float, float, float> level)
    {
        int LevelOf(Cluster slab) => Math.Clamp((int)(level((slab.X % Period + Period) % Period, slab.Y) + (slab.Luck - .5f) * .9f), 0, ramp.Length - 1);

        for (int y = top; y < bottom; y++)
            for (int x = 0; x < Period; x++)
            {
                Cluster Slab(int right, int down) => Grain.Cluster(x + right, y + down, width, height, Period, seed);
                var slab = Slab(0, 0);
                int step = LevelOf(slab);
                this[x, y] = ramp[step];
                if (Grain.Loop(x, Period, Math.Max(3, Period / 20), y / 9f, seed + 3) >= joints) continue;
                if (slab.Luck != Slab(1, 0).Luck || slab.Luck != Slab(0, 1).Luck) this[x, y] = ramp.Between(step, step - 1, .85f);
                else if (slab.Luck != Slab(0, -1).Luck) this[x, y] = ramp.Between(step, step + 1, .5f);
            }
    }
}
