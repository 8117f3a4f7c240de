/*
 * Draws the marks of three teams in three sizes: a badge for any mix of teams, and a banner and a
 * flag for a single one. A team's number is its index into the colours and digits and also its bit
 * in a badge's number, so these orders must stay in step.
 */
using Engine;

namespace Assets;

/// <summary>Marks of the three teams. The number behind a badge is the sum of its teams: 1, 2 and 4.</summary>
public sealed class TeamArt : IArtSource
{
    private static readonly uint[][] colours = [Palette.Red, Palette.Blue, Palette.Green];

    private static readonly string[] digits = [".w./ww./.w./.w.", "ww./..w/.w./www", "www/.ww/..w/ww."];

    public string Texture => "main";

    public IEnumerable<Art> All()
    {
        for (int teams = 0; teams < 8; teams++)
        {
            // The lambda runs later and would otherwise see the loop's final value: 8, which has
            // none of the three bits set, so each badge would be grey.
            int shown = teams;
            yield return new(Shelves.Gui, $"party_badge_{shown}", () => Badge(shown));
        }
        for (int team = 0; team < 3; team++)
        {
            int shown = team;
            yield return new(Shelves.Gui, $"party_{shown}", () => Banner(shown));
            yield return new(Shelves.Gui, $"party_flag_{shown}", () => Flag(shown));
        }
    }

    /// <summary>Three pennants, each always at the same place; those of other teams stay grey.</summary>
    private static Picture Badge(int teams)
    {
        var badge = new Picture(17, 9);
        for (int team = 0; team < 3; team++)
        {
            // Teams 5 is binary 101: the first and third pennants are coloured, the second stays
            // grey.
            bool member = (teams >> team & 1) != 0;
            var ramp = member ? colours[team][1..] : Palette.Grey[1..];
            // Pennants are 5 wide and start at x 0, 6 and 12, which fills the width of 17 with a
            // gap of one between them.
            badge.Grid(team * 6, 0, "21110/21110/21110/21110/21110/21.10/2...0", ramp);
            if (member) badge.Grid(team * 6 + 1, 1, digits[team]);
        }
        return badge.Outlined();
    }

    private static Picture Banner(int team)
    {
        var ramp = colours[team];
        var banner = new Picture(9, 11);
        // The last two rows are cut into a swallowtail: row 9 leaves x 3 to 5 empty, row 10 leaves
        // x 2 to 6.
        for (int y = 0; y < 11; y++)
            for (int x = 0; x < 9; x++)
                if (y < 9 || Math.Abs(x - 4) >= y - 7) banner[x, y] = y == 0 ? Palette.Gold[3] : y == 1 ? ramp[1] : ramp[x < 2 ? 3 : 2];
        banner.Grid(3, 3, ((string[])[".w./ww./.w./.w./www", "ww./..w/.w./w../www", "ww./..w/.w./..w/ww."])[team]);
        return banner.Outlined();
    }

    /// <summary>The same, as high as a row of its members.</summary>
    private static Picture Flag(int team)
    {
        var ramp = colours[team];
        var flag = new Picture(20, 32);
        // From row 25 the notch widens by 1.3 on each side per row: first only x 9 and 10 are
        // empty, in row 31 all but x 0 and 19.
        for (int y = 0; y < 32; y++)
            for (int x = 0; x < 20; x++)
                if (y < 25 || Math.Abs(x - 9.5f) >= (y - 24) * 1.3f)
                    flag[x, y] = y < 2 ? Palette.Gold[y == 0 ? 4 : 2] : y == 2 ? ramp[1] : ramp[x < 3 ? 3 : x > 16 ? 1 : 2];
        flag.Grid(8, 9, ((string[])[".ww/www/.ww/.ww/.ww/.ww/.ww", "wwww./...ww/...ww/..ww./.ww../ww.../wwwww", "wwww./...ww/...ww/.www./...ww/...ww/wwww."])[team]);
        return flag.Outlined();
    }
}
