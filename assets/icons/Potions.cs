/*
 * Draws a bottle by combining a shape from a text file with the colours of one or two liquids. The
 * shape's letters say what a pixel is made of, and Draw picks the shade from the letter, the half
 * of the bottle and the neighbouring letters. Shapes and liquids are loaded once and only read
 * afterwards, so drawings can run in parallel.
 */
using Engine;

namespace Assets;

public static class Potions
{
    /// <summary>
    /// Sign holds rows parted by slashes, with w for a set pixel; Ink is the palette letter that
    /// colours those pixels.
    /// </summary>
    private sealed record Liquid(uint[] Ramp, string Sign, char Ink = 'w');

    /// <summary>
    /// Bottle names must be unique in the whole file, whatever their section, or loading fails.
    /// </summary>
    private static readonly Dictionary<string, string[]> bottles = GridFile.Read("icons/items.txt").ToDictionary(bottle => bottle.Name, bottle => bottle.Rows);

    /// <summary>
    /// Each ramp must reach index 4, which the glass in the left half reads.
    /// </summary>
    private static readonly Dictionary<string, Liquid> liquids = new()
    {
        ["hp"]      = new(Palette.Red, "ww.ww/wwwww/wwwww/.www./..w.."),
        ["atk"]     = new(Palette.Gold, "....ww/...ww./w.ww../.ww.../.ww.../w..w.."),
        ["speed"]   = new(Palette.Green, "..ww./.ww../wwwww/..ww./.ww.."),
        ["def"]     = new(Palette.Blue, "wwwww/w...w/w...w/.w.w./..w.."),
        ["avoid"]   = new([Palette.Steel[0], .. Palette.Steel[..4]], "...ww/..www/.www./.ww../w...."),
        ["holy"]    = new([.. Palette.Cream, Palette.Text], "..w../.www./wwwww/.www./..w..", 'h'),
        ["revive"]  = new(Palette.Violet, "..w../.www./w.w.w/..w../..w.."),
        ["capture"] = new(Palette.Wood[1..], "w.w.w/w.w.w/.www./wwwww/.w.w."),
        ["crit"]    = new(Palette.Rose, "w.w.w/.www./wwwww/.www./w.w.w"),
        ["unknown"] = new(Palette.Plum, ".www./w..w./..ww./...../..w.."),
    };

    /// <summary>One liquid carries its sign; two share the bottle without signs, since their colours are known from the single ones.</summary>
    public static Picture Draw(string bottle, params string[] effects)
    {
        var rows = bottles[bottle];
        // With one effect both ends of the list are the same, so both halves get the same liquid.
        var (left, right) = (liquids[effects[0]], liquids[effects[^1]]);
        int width = rows[0].Length, top = Array.FindIndex(rows, row => row.Contains('l')), low = Array.FindLastIndex(rows, row => row.Contains('l'));
        var potion = new Picture(width, rows.Length);
        for (int y = 0; y < rows.Length; y++)
            for (int x = 0; x < width; x++)
            {
                bool first = x < width / 2;
                var ramp = (first ? left : right).Ramp;
                // The order of cases matters: the surface row is light before the dark right and
                // lower edges are tested. Those tests look one pixel further, so liquid must not
                // touch the border of the shape.
                potion.Dot(x, y, rows[y][x] switch
                {
                    // the glass takes the colour of what is in it, or small bottles look all the same
                    'g' when y > top => ramp[first ? 4 : 3],
                    'g' => first ? Palette.Blue[4] : Palette.Ink[6],
                    'n' => Palette.Ink[4],
                    'l' when y == top => ramp[3],
                    'l' when rows[y][x + 1] != 'l' || rows[y + 1][x] != 'l' => ramp[1],
                    'l' => ramp[rows[y][x - 1] == 'l' ? 2 : 3],
                    var letter => Palette.Letter(letter),
                });
            }
        if (effects.Length == 1)
        {
            var sign = left.Sign.Split('/');
            // Centres the sign, rounding downwards: 5 rows in liquid from row 8 to 15 start at (8
            // + 15 + 2 - 5) / 2 = 10, leaving two rows above and one below.
            potion.Grid((width - sign[0].Length) / 2, (top + low + 2 - sign.Length) / 2, sign, dot => dot == 'w' ? Palette.Letter(left.Ink) : 0);
        }
        return potion.Outlined();
    }
}
