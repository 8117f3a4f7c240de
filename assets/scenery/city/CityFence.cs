namespace Assets;

/// <summary>Boards above the wall, no higher than what is posted on them, so that the roofs are seen. A strip of shadow below joins the two.</summary>
public static class CityFence
{
    private const int Board = 10, Post = 9, Height = 48, Top = 6;
    private static readonly uint[] boards = CityColours.Boards, brick = CityColours.Brick;

    public static Painting Middle() => WithShadow(Boards(61));

    public static Painting LeftEnd() => WithShadow(End(17, 0));

    public static Painting RightEnd() => WithShadow(End(17, 8));

    private static Painting Boards(int width)
    {
        var fence = new Painting(width, Height);
        for (int x = 0; x < width; x++)
        {
            int board = x / Board, top = 9 + (int)(Grain.Chance(board, width, 5) * 3);
            for (int y = top; y < Height - 1; y++)
            {
                uint colour = Grain.Chance(board, 1, width) < .34f ? boards.Between(2, 1, .55f) : boards[2];
                if (Grain.Cluster(x, y, 1.7f, 15, 0, 5 + board).Luck < .14f) colour = Palette.Mix(colour, boards[1], .6f);
                if (x % Board == 0) colour = Palette.Mix(colour, boards[3], .7f);
                // the sun stands low behind the boards and gilds their tops
                if (y < top + 3) colour = Palette.Mix(CityColours.Land.Sky[5], colour, (y - top) * .35f);
                fence[x, y] = x % Board == 9 || y == Height - 2 ? boards[0] : x % Board == 4 && y is 15 or 37 ? boards[3] : colour;
            }
        }
        return fence;
    }

    private static Painting End(int width, int post)
    {
        var fence = Boards(width);
        for (int x = 0; x < Post; x++) fence.Column(post + x, Top, Height - Top, brick[x < 2 ? 4 : x < 6 ? 3 : x < Post - 1 ? 2 : 1]);
        fence.Row(post, Top, Post, brick[5]);
        fence.Row(post, Height - 1, Post, brick[0]);
        return fence;
    }

    private static Painting WithShadow(Painting fence)
    {
        var picture = new Painting(fence.Width, Height + 4);
        picture.Fill(0, Height - 1, fence.Width, 5, Palette.Clear(Palette.Shadow, 85));
        for (int y = 0; y < Height; y++)
            for (int x = 0; x < fence.Width; x++)
                if (fence.Filled(x, y)) picture[x, y] = fence[x, y];
        return picture;
    }
}
