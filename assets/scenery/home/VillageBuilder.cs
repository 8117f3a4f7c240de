namespace Assets;

/// <summary>What the small houses at the edge of the wood are built of, all a little pale in the distance. A foot is the row below the lowest one.</summary>
public sealed class VillageBuilder(int hill = 0)
{
    public const int Width = 46, Foot = 44;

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

    /// <summary>A wooded hill lifts it above its neighbours.</summary>
    public void Hill()
    {
        var wood = new Foliage();
        for (int row = 0; row * 6 < hill; row++)
            for (int k = -2; k <= 2; k++)
                wood.Clump(Width / 2 + k * (7 + row * .6f) + row % 2 * 3 - 1.5f, Foot + 5 + row * 6 + k * k * .8f, 6 + Grain.Chance(k, row, 9) * 2);
        wood.Paint(Painting, Distant(ForestColours.Forest.Middle), 3.4f, 2.6f, 9, Foot, Foot + hill + 8);
    }

    /// <summary>Bushes beside it and grass before it tie it to the meadow.</summary>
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
        return Painting;
    }
}
