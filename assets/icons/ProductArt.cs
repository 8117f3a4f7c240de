/*
 * Composes shop pictures from existing signs and capsules, repeated, starred or marked as doubled;
 * only the whirl is computed pixel by pixel. All pairs each name with a delegate that draws later,
 * possibly beside others, so each helper starts a new picture.
 */
using Engine;

namespace Assets;

/// <summary>What the shop sells. Amounts are real stacks of the same thing, levels are gold stars: the picture is the comparison.</summary>
public sealed class ProductArt : IArtSource
{
    private static readonly string[] amounts = ["tiny", "small", "medium", "large", "massive"];

    /// <summary>
    /// Heights of the stacks from left to right, one entry per amount at the same index: 1, 3, 8,
    /// 16 and 22 tickets.
    /// </summary>
    private static readonly int[][] ticketStacks = [[1], [3], [5, 3], [5, 7, 4], [7, 9, 6]];

    public string Texture => "main";

    public IEnumerable<Art> All()
    {
        for (int i = 0; i < amounts.Length; i++)
        {
            // A for loop has one variable for all its rounds. Without the copy, a delegate called
            // after the loop would read 5 and miss the array.
            int amount = i;
            yield return Product("tickets_" + amounts[i], () => Stacks(ticketStacks[amount]));
        }
        for (int i = 0; i < 3; i++)
        {
            // Levels 1 to 3 serve as the number of stars and as index, so these are called small,
            // medium and large.
            int level = i + 1;
            yield return Product("warp_" + amounts[level], () => Starred(SignArt.Sign("warp"), level));
            yield return Product("wormhole_" + amounts[level], () => Starred(Whirl(Palette.Blue), level));
        }
        for (int i = 0; i < 5; i++)
        {
            int level = i;
            // Level 0 has no star and, for the boosters, no number; the tapper keeps its "_0".
            string end = level == 0 ? "" : $"_{level}";
            yield return Product("drop_booster" + end, () => Starred(SignArt.Sign("drops"), level));
            yield return Product("gold_booster" + end, () => Starred(SignArt.Sign("bag"), level));
            yield return Product($"auto_tapper_{level}", () => Starred(SignArt.Sign("tapper"), level));
        }
        yield return Product("monster_pack_low", () => Pack(1, Palette.Plum));
        yield return Product("monster_pack_medium", () => Pack(2, Palette.Blue));
        yield return Product("monster_pack_high", () => Pack(3, Palette.Violet));
        yield return Product("icon_portal", () => Whirl(Palette.Violet));
        yield return Product("icon_doubler_gems", () => Twice("gems"));
        yield return Product("icon_doubler_gold", () => Twice("gold"));
    }

    private static Art Product(string name, Func<Picture> draw) => new(Shelves.Gui, name, draw);

    private static Picture Stacks(int[] heights)
    {
        var ticket = SignArt.Sign("tickets");
        var stacks = new Picture(heights.Length * 11 + 1, heights.Max() * 4 + 4);
        // Tickets are laid from the bottom up, each 4 pixels higher and over the last. Stacks of
        // 5, 7 and 4 give a picture of 34 x 32, where the lowest ticket starts at row 24 and the
        // seventh at row 0.
        for (int stack = 0; stack < heights.Length; stack++)
            for (int i = 0; i < heights[stack]; i++) stacks.Lay(ticket, stack * 11, stacks.Height - 8 - i * 4);
        return stacks;
    }

    private static Picture Starred(Picture icon, int stars)
    {
        const int size = 26;
        var product = new Picture(size, size);
        product.Lay(icon, (size - icon.Width) / 2, 0);
        var star = Drawing.Picture("..H../.HYY./HYYYy/.YYy./.y.y.").Outlined();
        // Stars stand 6 pixels apart and are centred as a group: three start at 4, 10 and 16, a
        // single one at 10.
        for (int i = 0; i < stars; i++) product.Lay(star, size / 2 - stars * 3 + i * 6, size - star.Height);
        return product;
    }

    private static Picture Pack(int capsules, uint[] ramp)
    {
        var one = RarityArt.Capsule(ramp);
        // Two capsules stand side by side, 9 pixels apart. With three, one is at the back in the
        // middle, and the front two are 6 rows lower and 18 apart; they come later and so overlap
        // it.
        var pack = new Picture(one.Width + (capsules - 1) * 9, one.Height + (capsules > 2 ? 6 : 0));
        if (capsules > 2) pack.Lay(one, 9, 0);
        for (int i = 0; i < Math.Min(capsules, 2); i++) pack.Lay(one, i * (capsules > 2 ? 18 : 9), pack.Height - one.Height);
        return pack;
    }

    private static Picture Twice(string currency)
    {
        var twice = new Picture(18, 16);
        twice.Lay(SignArt.Sign(currency), 0, 0);
        // An "x2" over the lower right of the sign, ringed so that it stands out from it.
        twice.Lay(Drawing.Picture("......ww./.....w..w/w.w.....w/w.w....w./.w....w../w.w..w.../w.w..wwww").Ringed(Palette.Outline, corners: true), 7, 7);
        return twice;
    }

    /// <summary>A hole in the world: two arms of light that wind inwards.</summary>
    private static Picture Whirl(uint[] ramp)
    {
        var whirl = new Picture(16, 18);
        for (int y = 0; y < whirl.Height; y++)
            for (int x = 0; x < whirl.Width; x++)
            {
                // Scaled by the two radii, so that distance 1 is the edge of an upright oval.
                float right = (x - 7.5f) / 7.6f, down = (y - 8.5f) / 8.6f, distance = MathF.Sqrt(right * right + down * down);
                if (distance > 1) continue;
                // The angle counts twice per turn, which makes two arms, and the distance twists
                // them. Adding 4 keeps the sum positive, since the remainder of a negative number
                // is negative. At distance 0.5 both angle 0 and its opposite give 0.1, the
                // brightest part of an arm.
                float turn = (MathF.Atan2(down, right) / MathF.Tau * 2 + distance * 2.2f + 4) % 1;
                // Rim and core are decided first, so the arms show only between them.
                whirl[x, y] = distance > 0.86f ? ramp[1] : distance < 0.2f ? Palette.Text : ramp[turn < 0.34f ? 4 : turn < 0.62f ? 3 : 1];
            }
        return whirl.Outlined();
    }
}
