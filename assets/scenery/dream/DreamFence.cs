using static System.MathF;

namespace Assets;

/// <summary>A fence of ribs, rosy so that it doesn't outshine the monsters, with a skull on each end post.</summary>
public static class DreamFence
{
    private const int Height = 46;
    private static readonly uint[] bone = DreamColours.Bone;

    public static Painting Middle()
    {
        var fence = new Painting(49, Height);
        Rail(fence, 17, 0, fence.Width, 3);
        Rail(fence, 33, 0, fence.Width, 2);
        for (int k = 0; k < 4; k++) Rib(fence, 2 + k * 12, 5 + k * 5 % 4);
        return fence;
    }

    public static Painting LeftEnd() => End(post: 2, rail: 8);

    public static Painting RightEnd() => End(post: 4, rail: 0);

    private static void Rail(Painting fence, int y, int x, int width, int light)
    {
        fence.Fill(x, y, width, 3, bone[1]);
        fence.Row(x, y, width, bone[light]);
    }

    private static void Rib(Painting fence, int x, int top)
    {
        for (int y = top; y < Height; y++)
            fence.Stamp(x + (int)(4 * Sin((y - top) / (float)(Height - top) * 3.1f)), y, y == top ? ".22." : "3221", bone);
    }

    private static Painting End(int post, int rail)
    {
        var fence = new Painting(15, Height);
        foreach (int y in (ReadOnlySpan<int>)[17, 33]) Rail(fence, y, rail, 7, 1);
        for (int y = 12; y < Height; y++) fence.Stamp(post, y, y % 8 < 2 && y > 15 ? "222222222" : ".4322220.", bone);
        fence.Stamp(post, 3, ".33333333./3333333332/3300330032/3300330032/.333333321/..3232321./..3232321.", bone);
        return fence;
    }
}
