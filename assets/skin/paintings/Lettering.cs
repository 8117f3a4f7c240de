using Engine;

namespace Assets;

/// <summary>Letters larger than the fonts have them.</summary>
public static class Lettering
{
    /// <summary>Twice as large without larger pixels: a corner takes the colour that its two outer neighbours share, so edges stay round.</summary>
    public static Picture Doubled(this Picture small)
    {
        var large = new Picture(small.Width * 2, small.Height * 2);
        uint At(int x, int y) => small.Holds(x, y) ? small[x, y] : 0;
        for (int y = 0; y < small.Height; y++)
            for (int x = 0; x < small.Width; x++)
            {
                uint own = At(x, y), above = At(x, y - 1), below = At(x, y + 1), left = At(x - 1, y), right = At(x + 1, y);
                large[2 * x, 2 * y] = left == above && left != below && above != right ? left : own;
                large[2 * x + 1, 2 * y] = above == right && above != left && right != below ? right : own;
                large[2 * x, 2 * y + 1] = left == below && left != above && below != right ? left : own;
                large[2 * x + 1, 2 * y + 1] = below == right && below != left && right != above ? right : own;
            }
        return large;
    }

    /// <summary>The game's name in golden letters with a thick dark edge.</summary>
    public static Picture Title(string text)
    {
        var letters = FontArt.Write("bold", text, Palette.Text).Doubled().Doubled();
        for (int y = 0; y < letters.Height; y++)
            for (int x = 0; x < letters.Width; x++)
                if (letters.Full(x, y))
                    letters[x, y] = !letters.Full(x, y - 1) ? Palette.Gold[4] : !letters.Full(x, y + 1) || !letters.Full(x, y + 2) ? Palette.Gold[1] : Palette.Gold[y < letters.Height * 0.5f ? 3 : 2];
        var edged = letters.Ringed(Palette.Red[0], corners: true).Ringed(Palette.Red[0]).Ringed(Palette.Outline);
        var title = new Picture(edged.Width, edged.Height + 3);
        for (int drop = 3; drop > 0; drop--)
            for (int y = 0; y < edged.Height; y++)
                for (int x = 0; x < edged.Width; x++)
                    if (edged.Full(x, y)) title[x, y + drop] = Palette.Outline;
        title.Lay(edged, 0, 0);
        return title;
    }
}
