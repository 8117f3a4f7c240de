/*
 * Paints the small pixel pictures from which panels are put together. `All` yields each one with a
 * name, a border width and a function that draws it, so nothing is painted before that function is
 * called. The drawing methods share no changing state: each makes a new picture and paints it in
 * layers, so the order of the calls decides what stays visible. Where a border is given, it holds
 * the corners and edge rows, and the middle can grow with the panel.
 */
using Engine;

namespace Assets;

/// <summary>The parts that lie on a panel: cards, rows, bars, ribbons, bubbles, rings.</summary>
public sealed class PartArt : IArtSource
{
    private static readonly uint[] ink = Palette.Ink;

    /// <summary>
    /// The names end the names of the arts, as in "bar_fill_gold". `BarFill` reads shade 4, so a
    /// ramp here needs at least five colours.
    /// </summary>
    private static readonly (string Name, uint[] Ramp)[] bars = [("gold", Palette.Gold), ("green", Palette.Green)];

    public string Texture => "main";

    public IEnumerable<Art> All()
    {
        Art Part(string name, int border, Func<Picture> draw) => new(Shelves.Gui, name, draw) { Border = border };

        yield return Part("card", 3, () => Card(ink));
        foreach (var (rarity, ramp) in Palette.Rarities)
        {
            // Each turn of the loop has its own `rarity` and `ramp`, so these functions can run
            // later and still paint the right colours.
            yield return Part("card_" + rarity, 3, () => Card(ramp));
            yield return Part("ribbon_" + rarity, 4, () => Ribbon(ramp));
            yield return Part("ribbon_tail_" + rarity, 0, () => RibbonTail(ramp));
        }
        yield return Part("card_green", 3, () => Card(Palette.Green));
        yield return Part("ribbon_green", 4, () => Ribbon(Palette.Green));
        yield return Part("ribbon_tail_green", 0, () => RibbonTail(Palette.Green));
        yield return Part("row", 3, () => Row(ink[3], ink[4], ink[2]));
        yield return Part("row_done", 3, () => Row(ink[4], Palette.Gold[3], ink[3]));
        yield return Part("row_special", 3, () => Row(Palette.Mix(ink[3], Palette.Violet[1], 0.45f), Palette.Violet[3], ink[2]));
        yield return Part("hollow", 2, Hollow);
        yield return Part("world_plate", 3, () => WorldPlate());
        yield return Part("plaque", 3, Plaque);
        yield return Part("banner", 3, Banner);
        yield return Part("bubble", 5, Bubble);
        yield return Part("sticker", 3, Sticker);
        yield return Part("ring_cream", 3, () => Ring(Palette.Text));
        yield return Part("ring_gold", 3, () => Ring(Palette.Gold[3]));
        // In this grid of 6 x 6, 'k' is the outline colour and '.' is clear. The marks lie within
        // the border of 2, so only clear pixels grow.
        yield return Part("dark_corners", 2, () => Drawing.Picture("kk..kk/k....k/....../....../k....k/kk..kk"));
        yield return Part("sill", 0, Sill);
        yield return Part("red_dot", 0, () => Drawing.Picture(".RRr./RqRrr/RRrrr/rrrrm/.rmm.").Outlined());
        yield return Part("bar", 2, Bar);
        foreach (var (colour, ramp) in bars)
        {
            yield return Part("bar_fill_" + colour, 1, () => BarFill(ramp, low: true));
            yield return Part("bar_fill_thin_" + colour, 1, () => BarFill(ramp, low: false));
        }
    }

    /// <summary>The top edge carries the colour of a rarity.</summary>
    private static Picture Card(uint[] accent)
    {
        const int size = 10;
        var card = new Picture(size, size);
        card.Stepped(0, 0, size, size, ink[0], 1);
        card.Stepped(1, 1, size - 2, size - 2, ink[3], 1);
        // Compares the array itself, not its colours: `All` passes `ink` for the plain card. Other
        // ramps need at least four shades, because the second branch reads `accent[3]`.
        if (accent == ink) card.Row(2, 1, size - 4, ink[4]);
        else
        {
            card.Row(2, 1, size - 4, accent[3]);
            card.Row(1, 2, size - 2, accent[2]);
        }
        card.Row(2, size - 2, size - 4, ink[2]);
        return card;
    }

    private static Picture Row(uint fill, uint top, uint low)
    {
        const int size = 10;
        var row = new Picture(size, size);
        row.Stepped(0, 0, size, size, ink[0], 2, 1);
        row.Stepped(1, 1, size - 2, size - 2, fill, 1);
        row.Row(2, 1, size - 4, top);
        row.Row(2, size - 2, size - 4, low);
        return row;
    }

    /// <summary>Empty places, notes and text fields look sunk.</summary>
    private static Picture Hollow()
    {
        var hollow = new Picture(8, 8);
        hollow.Stepped(0, 0, 8, 8, ink[0], 1);
        hollow.Fill(1, 1, 6, 6, ink[1]);
        // Lighter than the filling, where the last row of a card is darker; this reversal makes
        // the place look pressed in.
        hollow.Row(1, 6, 6, ink[2]);
        return hollow;
    }

    /// <summary>Slides in with news: a golden edge above, dark below.</summary>
    private static Picture Banner()
    {
        var banner = new Picture(8, 8);
        banner.Fill(0, 0, 8, 8, ink[0]);
        // Seven wide from x 1, so it runs to the right edge: the outline shows on the left, above
        // and below, but not on the right.
        banner.Fill(1, 1, 7, 6, ink[2]);
        banner.Row(1, 1, 7, Palette.Gold[3]);
        banner.Row(1, 2, 7, Palette.Gold[1]);
        return banner;
    }

    /// <summary>Carries counters and short texts over the world, which shows through a little.</summary>
    private static Picture WorldPlate()
    {
        var plate = new Picture(10, 10);
        plate.Stepped(0, 0, 10, 10, Palette.Clear(ink[0], 214), 2, 1);
        return plate;
    }

    private static Picture Plaque()
    {
        var plaque = new Picture(10, 10);
        plaque.Stepped(0, 0, 10, 10, ink[0], 2, 1);
        plaque.Stepped(1, 1, 8, 8, ink[2], 1);
        return plaque;
    }

    private static Picture Bubble()
    {
        const int size = 16;
        var bubble = new Picture(size, size);
        bubble.Stepped(0, 0, size, size, ink[0], 3, 1, 1);
        bubble.Stepped(1, 1, size - 2, size - 2, Palette.Cream[1], 2, 1);
        // Two rows shorter than the layer before, it covers y 1 to 12 and leaves the darker cream
        // visible at y 13 and 14 as a lower edge. In the other order the darker layer would hide
        // it.
        bubble.Stepped(1, 1, size - 2, size - 4, Palette.Cream[3], 2, 1);
        bubble.Row(3, size - 4, size - 6, Palette.Cream[2]);
        return bubble;
    }

    /// <summary>For red sale texts: cream reads on every colour.</summary>
    private static Picture Sticker()
    {
        var sticker = new Picture(10, 10);
        sticker.Stepped(0, 0, 10, 10, Palette.Red[0], 2, 1);
        sticker.Stepped(1, 1, 8, 8, Palette.Cream[3], 1);
        sticker.Row(2, 8, 6, Palette.Cream[2]);
        return sticker;
    }

    /// <summary>Laid over whatever is chosen.</summary>
    private static Picture Ring(uint colour)
    {
        const int size = 10;
        var ring = new Picture(size, size);
        ring.Stepped(0, 0, size, size, colour, 2, 1);
        // Clears the inside, x and y from 1 to 8, but spares its four corner pixels, such as (1,
        // 1) and (8, 1), which keep the ring's colour.
        for (int y = 1; y < size - 1; y++)
            for (int x = 1; x < size - 1; x++)
                if (!(x is 1 or size - 2 && y is 1 or size - 2)) ring[x, y] = 0;
        return ring;
    }

    /// <summary>Covers the cut edge of a list that goes on below.</summary>
    private static Picture Sill()
    {
        var sill = new Picture(254, 10);
        sill.Fill(0, 0, 254, 10, ink[1]);
        sill.Row(0, 0, 254, ink[0]);
        sill.Row(0, 1, 254, ink[3]);
        return sill;
    }

    private static Picture Bar()
    {
        var bar = new Picture(6, 6);
        bar.Stepped(0, 0, 6, 6, ink[0], 1);
        bar.Fill(1, 1, 4, 4, ink[1]);
        return bar;
    }

    /// <summary>Its last column, where the filling has got to, is the brightest. Bars of 5 have no room for a dark last row.</summary>
    private static Picture BarFill(uint[] ramp, bool low)
    {
        var fill = new Picture(5, 5);
        fill.Fill(0, 0, 5, 5, ramp[2]);
        fill.Row(0, 0, 5, ramp[3]);
        if (low) fill.Row(0, 4, 5, ramp[1]);
        // Painted last, so that it also covers the right ends of the rows above and below. It lies
        // in the border of 1 and so stays one pixel wide however long the bar is.
        fill.Column(4, 0, 5, ramp[4]);
        return fill;
    }

    private static Picture Ribbon(uint[] ramp)
    {
        const int width = 14, height = 17;
        var ribbon = new Picture(width, height);
        ribbon.Stepped(0, 0, width, height, ink[0], 1);
        ribbon.Fill(1, 1, width - 2, height - 2, ramp[2]);
        ribbon.Row(1, 1, width - 2, ramp[3]);
        ribbon.Row(1, 3, width - 2, Palette.Mix(ramp[2], ramp[3], 0.5f));
        // With a height of 17 these two dark rows lie at y 14 and 15, directly above the outline
        // at y 16 and within the border of 4.
        ribbon.Fill(1, height - 3, width - 2, 2, ramp[1]);
        return ribbon;
    }

    /// <summary>The left tail; it lies behind the ribbon, 5 lower, and is mirrored for the right side.</summary>
    private static Picture RibbonTail(uint[] ramp)
    {
        const int width = 16, height = 14;
        var tail = new Picture(width, height);
        for (int y = 0; y < height; y++)
        {
            // The cut grows by one pixel every two rows and is deepest in the middle: y 0 gives 0,
            // y 2 gives 1, y 6 and 7 give 3, y 13 gives 0 again.
            int notch = Math.Min(y, height - 1 - y) / 2;
            tail.Row(notch, y, width - notch, y == 1 ? ramp[2] : ramp[1]);
            tail.Dot(notch, y, ink[0]);
        }
        // Has to follow the loop, which gives y 0 and y 13 the ramp's colour too. The right end
        // gets no upright outline, as it lies behind the ribbon.
        tail.Row(0, 0, width, ink[0]);
        tail.Row(0, height - 1, width, ink[0]);
        return tail;
    }
}
