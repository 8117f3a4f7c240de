namespace Assets;

/// <summary>What the small houses at the edge of the wood are built of, all a little pale in the distance. A foot is the row below the lowest one.</summary>
public sealed class VillageBuilder(int look, int frame, int hill = 0)
{
    public const int Width = 50, Foot = 56, Looks = 3, Frames = 6;

    public static readonly uint[] Stone = Distant(Palette.Steel), Wood = Distant(Palette.Wood), Plaster = Distant(HomeBuilder.Plaster), Gold = Distant(Palette.Gold);

    public Painting Painting { get; } = new(Width, Foot + 4 + hill);

    public static uint[] Distant(uint[] ramp) => ramp.Towards(ForestColours.Forest.Far[2], .22f);

    public void Wall(int left, int top, int width, uint[] ramp)
    {
        for (int x = 0; x < width; x++) Painting.Column(left + x, top, Foot - top, ramp.At(x < 2 ? 3 : x < width * .7f ? 2 : 1));
        Painting.Row(left, top, width, ramp[0]);
    }

    /// <summary>Rows of tiles, narrower towards the ridge.</summary>
    public void Roof(int middle, int top, int ridge, int eaves, int height, uint[] ramp)
    {
        for (int down = 0; down < height; down++)
        {
            int half = (int)MathF.Round((ridge + (eaves - ridge) * down / (height - 1f)) / 2);
            for (int x = -half; x <= half; x++)
                Painting[middle + x, top + down] = ramp.At((x < -half * .3f ? 3 : x < half * .4f ? 2 : 1) - (down % 3 == 2 && Grain.Chance(x / 3, down, eaves) < .6f ? 1 : 0));
        }
        Painting.Row(middle - eaves / 2, top + height, eaves + 1, ramp[0]);
    }

    public void Battlements(int left, int top, int width)
    {
        for (int x = 0; x < width; x += 4) Painting.Fill(left + x, top, 2, 2, Stone[x < width / 2 ? 3 : 2]);
    }

    public void Door(int x)
    {
        Painting.Fill(x, Foot - 7, 4, 7, Wood[0]);
        Painting.Fill(x + 1, Foot - 6, 2, 6, Wood[2]);
    }

    /// <summary>Somebody is at home.</summary>
    public void Window(int x, int y)
    {
        Painting.Fill(x - 1, y - 1, 4, 5, Wood[1]);
        Painting.Fill(x, y, 2, 3, Palette.Gold[3]);
        Painting[x, y] = Palette.Gold[4];
    }

    /// <summary>Small puffs rise, lean to the right and are gone. After the last frame each is where the next one was.</summary>
    public void Puffs(int x, int y, float frame, uint[] ramp)
    {
        for (int puff = 0; puff < 2; puff++)
        {
            float age = (puff + frame) / 2, radius = 1 + 1.6f * MathF.Sin(age * 2.8f);
            Painting.Disc(x + age * age * 6, y - age * 11, radius, radius * .85f, ramp[^2]);
            Painting.Disc(x + age * age * 6 - .6f, y - age * 11 - .6f, radius * .6f, radius * .5f, ramp[^1]);
        }
    }

    /// <summary>It waves in the wind from a pole on this foot.</summary>
    public void Flag(int x, int foot, uint[] ramp)
    {
        Painting.Column(x, foot - 8, 8, Wood[1]);
        for (int along = 0; along < 8; along++)
        {
            int wave = (int)MathF.Round(MathF.Sin((along / 7f - frame / (float)Frames) * MathF.Tau) * along / 7f);
            Painting.Column(x + 1 + along, foot - 8 + wave, 4, ramp[along % 6 < 3 ? 3 : 2]);
        }
    }

    /// <summary>A lantern on a post, whose light is never quite still.</summary>
    private void Lantern(int x)
    {
        Painting.Column(x, Foot - 10, 10, Wood[1]);
        Painting.Fill(x - 1, Foot - 13, 3, 3, Palette.Gold[3]);
        Painting.Fill(x - (frame + x) % 3 / 2, Foot - 12, 1 + (frame + x) % 2, 2, Palette.Gold[4]);
        Painting.Row(x - 1, Foot - 14, 3, Wood[0]);
    }

    /// <summary>A wooded hill lifts it above its neighbours.</summary>
    public void Hill()
    {
        var wood = new Foliage();
        for (int row = 0; row * 6 < hill; row++)
            for (int k = -2; k <= 2; k++)
                wood.Clump(Width / 2 + k * (7 + row * .6f) + row % 2 * 3 - 1.5f, Foot + 5 + row * 6 + k * k * .8f, 6 + Grain.Chance(k, row, 9) * 2);
        wood.Paint(Painting, Distant(ForestColours.Forest.Middle), 3.4f, 2.6f, 9, Foot, Foot + hill + 8);
    }

    /// <summary>Bushes beside it and grass before it tie it to the meadow. Who has lived there for a while has flowers, and later lanterns.</summary>
    public Painting Garden(int left, int right, int seed)
    {
        var land = ForestColours.Forest;
        new Foliage().Clump(left - 1, Foot - 2, 4).Clump(left + 3, Foot, 2.6f).Clump(right + 1, Foot - 1, 3.4f).Clump(right - 3, Foot + .5f, 2.2f)
            .Paint(Painting, land.Middle, 2.6f, 2.2f, seed, Foot - 8, Foot + 4);
        for (int x = left - 3; x < right + 3; x++)
        {
            int height = 1 + (int)(Grain.Chance(x / 2, 1, seed) * 3);
            Painting.Column(x, Foot - height + 1, height + (int)(Grain.Chance(x, 2, seed) * 2), land.Middle[Grain.Chance(x, 3, seed) < .4f ? 3 : 2]);
        }
        for (int x = left - 2; look > 0 && x < right + 3; x += 3)
        {
            int y = Foot - (int)(Grain.Chance(x, 4, seed) * 4);
            uint[] petals = Grain.Chance(x, 5, seed) < .4f ? Palette.Gold : Grain.Chance(x, 5, seed) < .7f ? Palette.Rose : Palette.Violet;
            (Painting[x, y], Painting[x + 1, y]) = (petals[4], petals[3]);
        }
        if (look == Looks - 1)
        {
            Lantern(left - 3);
            Lantern(right + 3);
        }
        return Painting;
    }
}
