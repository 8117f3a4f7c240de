/*
 * Enlarges written text fourfold, gilds it, and adds rings and a drop shadow.
 */
using Engine;

namespace Assets;

/// <summary>Letters larger than the fonts have them.</summary>
public static class Lettering
{
    /// <summary>The game's name in golden letters with a thick dark edge.</summary>
    public static Picture Title(string text)
    {
        var letters = FontArt.Write("bold", text, Palette.Text).Doubled().Doubled();
        // Recolouring leaves full pixels full, so the neighbours can be tested in the same
        // picture. A lone stroke of four rows gets Gold[4] on top, a middle tone, then twice
        // Gold[1].
        for (int y = 0; y < letters.Height; y++)
            for (int x = 0; x < letters.Width; x++)
                if (letters.Full(x, y))
                    letters[x, y] = !letters.Full(x, y - 1) ? Palette.Gold[4] : !letters.Full(x, y + 1) || !letters.Full(x, y + 2) ? Palette.Gold[1] : Palette.Gold[y < letters.Height * 0.5f ? 3 : 2];
        var edged = letters.Ringed(Palette.Red[0], corners: true).Ringed(Palette.Red[0]).Ringed(Palette.Outline);
        var title = new Picture(edged.Width, edged.Height + 3);
        // Laying the shadow at 3, 2 and 1 rows down joins it to the letters without gaps; the
        // title is 3 rows taller for it.
        for (int drop = 3; drop > 0; drop--)
            for (int y = 0; y < edged.Height; y++)
                for (int x = 0; x < edged.Width; x++)
                    if (edged.Full(x, y)) title[x, y + drop] = Palette.Outline;
        title.Lay(edged, 0, 0);
        return title;
    }
}
