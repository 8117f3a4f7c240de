/*
 * Paints the post and the rail as separate pictures that share tinted iron and the graveyard's
 * stone.
 */
namespace Assets;

/// <summary>The iron railing of the graveyard between mossy stone posts.</summary>
public static class SwampRailing
{
    private static readonly uint[] stone = SwampColours.Stone, iron = SwampColours.Iron.Towards(SwampColours.Land.Sky[3], .28f);

    public static Painting Post()
    {
        var post = new Painting(15, 78);
        post.Block(2, 10, 11, 68, stone, 3);
        // Repaints the face in clusters but stays one pixel inside the block, so its edges
        // survive. The index runs from 1 - 1 = 0 to 3 + 1 = 4.
        for (int y = 11; y < 77; y++)
            for (int x = 3; x < 12; x++)
            {
                float luck = Grain.Cluster(x, y, 7, 6, 0, 3).Luck;
                post[x, y] = stone[(x < 6 ? 3 : x < 10 ? 2 : 1) + (luck < .2f ? -1 : luck > .85f ? 1 : 0)];
            }
        // The cap goes on after the face and covers its top row; the moss comes last, from row 44
        // down.
        post.Block(0, 7, 15, 5, stone, 3);
        new Form().Ball(7.5f, 4, 4.4f, 4.4f).PaintSmooth(post, stone, .5f, .4f);
        SwampStones.Overgrow(post, 3, 44);
        return post;
    }

    public static Painting Rail()
    {
        const int width = 61, height = 72;
        var rail = new Painting(width, height);
        foreach (int y in (ReadOnlySpan<int>)[16, height - 12])
        {
            rail.Row(0, y, width, iron[3]);
            rail.Row(0, y + 1, width, iron[1]);
        }
        // The bars cross in front of the rails and alternate in height: x = 5 starts at row 8, x =
        // 15 at row 11.
        for (int x = 5; x < width; x += 10)
        {
            int top = x / 10 % 2 == 0 ? 8 : 11;
            rail.Column(x, top, height - top, iron[2]);
            rail.Column(x + 1, top, height - top, iron[1]);
            rail.Stamp(x - 1, top - 5, ".22./2221/2211/.21.", iron);
        }
        return rail;
    }
}
