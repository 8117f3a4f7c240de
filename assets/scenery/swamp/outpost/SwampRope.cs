namespace Assets;

/// <summary>The outpost's fence: a low rope between posts, so that the stilts behind it stay in view.</summary>
public static class SwampRope
{
    private const int Height = 74;
    private static readonly uint[] wood = SwampColours.Wood;

    public static Painting Post()
    {
        var post = new Painting(9, Height);
        AddPost(post, 1);
        return post;
    }

    public static Painting RopeAndPost()
    {
        var fence = new Painting(53, Height);
        for (int x = 0; x < 45; x++)
        {
            float across = x / 22f - 1;
            int y = (int)(40 + 7 * (1 - across * across));
            fence.Stamp(x, y, "3/3/1", wood);
            fence.Stamp(x, y + 12, "2/2/0", wood);
        }
        AddPost(fence, 45);
        return fence;
    }

    /// <summary>The right end: the last post already stands, only the knotted end of the rope hangs from it.</summary>
    public static Painting LooseEnd()
    {
        var end = new Painting(9, Height);
        for (int y = 40; y < 56; y++) end.Row(1 + (y < 44 ? (y - 40) / 2 : 2), y, 2, wood[y < 54 ? 3 : 2]);
        end.Fill(2, 56, 4, 3, wood[3]);
        end.Row(2, 59, 4, wood[1]);
        return end;
    }

    private static void AddPost(Painting fence, int x)
    {
        fence.Fill(x, 34, 7, Height - 34, wood[2]);
        fence.Fill(x, 34, 2, Height - 34, wood[3]);
        fence.Fill(x + 5, 34, 2, Height - 34, wood[1]);
        fence.Fill(x - 1, 32, 9, 3, wood[3]);
        fence.Row(x - 1, 32, 9, wood[4]);
        fence.Fill(x, 40, 7, 3, wood[4]);
    }
}
