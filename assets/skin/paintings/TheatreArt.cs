using Engine;

namespace Assets;

/// <summary>The little theatre in which a monster introduces itself: heavy curtains, boards, lamps at their edge.</summary>
public sealed class TheatreArt : IArtSource
{
    private const int Width = 270, Height = 232, Boards = 176, Edge = 214, LampPitch = 27;

    private static readonly int[] folds = [11, 8, 13];
    private static readonly uint[] red = [Palette.Mix(Palette.Red[0], Palette.Ink[0], 0.45f), Palette.Red[0], Palette.Mix(Palette.Red[0], Palette.Red[1], 0.5f), Palette.Red[1], Palette.Red[2]];

    private static readonly uint[] moonlight = [Palette.Mix(Palette.Gold[4], Palette.Cream[3], 0.5f), Palette.Mix(Palette.Gold[4], Palette.Cream[2], 0.75f), Palette.Mix(Palette.Gold[4], Palette.Cream[2], 0.4f)];
    private static readonly (float X, float Y, float Size)[] craters = [(104, 66, 8), (88, 100, 5), (176, 84, 10), (164, 60, 4), (184, 118, 5), (98, 132, 7), (119, 50, 3)];

    public string Texture => "main";

    public IEnumerable<Art> All()
    {
        yield return new(Shelves.Gui, "theatre_curtain", () => Curtain(8)) { Tiled = true };
        yield return new(Shelves.Gui, "theatre_fringe", Fringe) { Tiled = true };
        yield return new(Shelves.Gui, "theatre_stage", Stage);
    }

    /// <summary>Each fold turns from the light into its own shadow.</summary>
    private static Picture Curtain(int height)
    {
        var curtain = new Picture(folds.Sum(), height);
        int left = 0;
        foreach (int fold in folds)
        {
            for (int x = 0; x < fold; x++)
            {
                float along = (x + 0.5f) / fold;
                curtain.Column(left + x, 0, height, red[along < 0.12f ? 2 : along < 0.3f ? 4 : along < 0.55f ? 3 : along < 0.75f ? 2 : along < 0.92f ? 1 : 0]);
            }
            left += fold;
        }
        return curtain;
    }

    /// <summary>The hem: a golden cord with tassels, as wide as the folds above it.</summary>
    private static Picture Fringe()
    {
        var fringe = Curtain(12);
        var gold = Palette.Gold;
        fringe.Fill(0, 3, fringe.Width, 9, 0);
        for (int y = 3; y < 12; y++)
            for (int x = 0; x < fringe.Width; x++)
            {
                int inTassel = x % 4;
                fringe[x, y] = y == 3 ? Palette.Outline : y == 4 ? gold[3] : y == 5 ? gold[2] : y == 6 ? gold[0] : inTassel == 3 || y == 11 ? Palette.Clear(Palette.Outline, y == 11 ? 120 : 200) : gold[inTassel == 0 ? 3 : inTassel == 1 ? 2 : 1];
            }
        return fringe;
    }

    private static Picture Stage()
    {
        var stage = new Picture(Width, Height);
        uint[] blue = Palette.Blue, wood = Palette.Wood;
        for (int y = 0; y < Height; y++)
            for (int x = 0; x < Width; x++)
                stage[x, y] = y < Boards ? Wall(x, y) : y < Edge ? Floor(x, y) : y == Edge ? wood[5] : y < Edge + 3 ? wood[3] : y < Edge + 14 ? wood[(x + 5) / 18 % 2 == 0 ? 1 : 2] : Palette.Outline;
        stage.Row(0, Boards, Width, Palette.Mix(wood[0], Palette.Outline, 0.5f));
        for (int x = LampPitch / 2; x < Width; x += LampPitch) Lamp(stage, x);
        return stage;

        // A painted night with a large moon, in front of which everybody looks good.
        uint Wall(int x, int y)
        {
            float distance = Distance(x, y, Width / 2f, 104);
            if (distance < 66) return IsCrater(x, y) ? moonlight[1] : IsCrater(x + 1, y + 1) || Distance(x, y, Width / 2f - 5, 99) > 64 ? moonlight[2] : moonlight[0];
            if (distance < 82) return blue[2];
            if (distance < 102) return Palette.Mix(blue[2], blue[1], 0.55f);
            bool isStar = Grain.Hash(x, y, 3) % 331 == 0;
            return isStar ? blue[4] : distance < 128 ? blue[1] : Palette.Mix(blue[1], blue[0], 0.6f);
        }

        // Boards run towards the spectators, so they widen; the light falls onto the middle.
        uint Floor(int x, int y)
        {
            bool isSeam = Board(x, y) != Board(x - 1, y), isLit = MathF.Pow((x + 0.5f - Width / 2f) / 92, 2) + MathF.Pow((y - Boards - 17f) / 15, 2) < 1;
            return isSeam ? wood[isLit ? 2 : 1] : isLit ? wood[4] : wood[Board(x, y) % 2 == 0 ? 3 : 2] is var plain && Math.Abs(x - Width / 2) > 110 ? wood[2] : plain;
        }

        static int Board(int x, int y) => (int)MathF.Floor((x + 0.5f - Width / 2f) * 30 / (y - Boards + 30) / 15 + 100.5f);
    }

    private static float Distance(int x, int y, float fromX, float fromY) => MathF.Sqrt((x + 0.5f - fromX) * (x + 0.5f - fromX) + (y + 0.5f - fromY) * (y + 0.5f - fromY));

    private static bool IsCrater(int x, int y) => Array.Exists(craters, crater => Distance(x, y, crater.X, crater.Y) < crater.Size);

    /// <summary>A shell of tin that hides its flame from the spectators.</summary>
    private static void Lamp(Picture stage, int x)
    {
        for (int y = Edge - 9; y < Edge; y++)
            for (int aside = -9; aside <= 9; aside++)
                if (aside * aside / 81f + (y - Edge) * (y - Edge) / 81f < 1 && stage.Holds(x + aside, y)) stage[x + aside, y] = Palette.Mix(stage[x + aside, y], Palette.Gold[4], 0.35f);
        stage.Grid(x - 5, Edge - 5, "..kkkkkkk../.kYYHHYYhk./kyYYYYYYyhk/kyYYYyyyyhk/khyyyyyyhhk/.kkkkkkkkk.");
    }
}
