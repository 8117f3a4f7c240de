/*
 * Draws a spell scroll from a sheet in a text file and a symbol from the table below. Draw looks
 * up both by name, then lays sheet, symbol, ribbon and seal over each other in that order. Both
 * tables are filled once, when the class is first used.
 */
using Engine;

namespace Assets;

/// <summary>Ribbon, seal and sign have the colour of the spell.</summary>
public static class Scrolls
{
    private static readonly Dictionary<string, string[]> sheets = GridFile.Read("icons/items.txt").ToDictionary(sheet => sheet.Name, sheet => sheet.Rows);

    /// <summary>
    /// Small symbols are 6 x 6 for the lesser scroll, large ones 8 x 8 for the greater. Stun skips
    /// the first step of gold, so its ribbon and seal come out lighter than those of fire.
    /// </summary>
    private static readonly Dictionary<string, (uint[] Ramp, string Small, string Large)> spells = new()
    {
        ["attack"]  = (Palette.Red,
            "....rr/...rr./r.rr../.rr.../.rr.../r..r..",
            "......rr/.....rrr/....rrr./r..rrr../rrrrr.../.rrr..../rrrrr.../rr.rr..."),
        ["fire"]    = (Palette.Gold,
            "...r../..rr../.rryr./.ryyr./.ryyr./..yy..",
            "...r..../...rr.../..rrr.r./.rryrrr./.ryyyrr./rryYyyr./.ryYYyr./..yYYy.."),
        ["ice"]     = (Palette.Blue,
            "..bb../b.bb.b/.bbbb./.bbbb./b.bb.b/..bb..",
            "...bb.../.b.bb.b./..bbbb../bbbBBbbb/bbbBBbbb/..bbbb../.b.bb.b./...bb..."),
        ["stun"]    = (Palette.Gold[1..],
            "..hh../..Yh../YYYYYY/.YYYY./.YYYY./hY..Yh",
            "...hh.../..hYYh../hhhYYhhh/hYYYYYYh/.hYYYYh./.hYYYYh./hYYhhYYh/hhh..hhh"),
        ["banish"]  = (Palette.Violet,
            ".vvvv./v....v/v.vv.v/v.v..v/v..vv./.v....",
            "..vvvv../.v....v./v..vv..v/v.v..v.v/v.v.vv.v/v..v...v/.v..vvv./..v....."),
        ["unknown"] = (Palette.Plum,
            ".PPP../P..PP./..PP../..PP../....../..PP..",
            "..PPPP../.PP..PP./.....PP./....PP../...PP.../......../...PP.../...PP..."),
    };

    public static Picture Draw(bool greater, string spell)
    {
        // A name missing from the table throws; "unknown" is an ordinary key, not a fallback.
        var (ramp, small, large) = spells[spell];
        var rows = sheets[greater ? "greater_scroll" : "lesser_scroll"];
        int width = rows[0].Length, middle = width / 2;
        // Two extra rows let the seal hang below the sheet.
        var scroll = new Picture(width, rows.Length + 2);
        scroll.Grid(0, 0, rows, Palette.Letter);
        scroll.Grid(greater ? 4 : 2, 3, greater ? large : small);
        for (int y = 0; y < rows.Length; y++)
        {
            // Only a row with eight c in a run is ribbon; a c in other rows keeps its colour from
            // the sheet.
            bool ribbon = rows[y].Contains("cccccccc");
            for (int x = 0; x < width; x++)
                if (ribbon && rows[y][x] == 'c') scroll[x, y] = ramp[x < middle ? 2 : 1];
        }
        scroll.Grid(middle - 2, rows.Length - 2, ".33./3322/3221/.11.", ramp);
        return scroll.Outlined();
    }
}
