namespace Assets;

public sealed partial class Clay
{
    private static readonly char[] rowEnds = ['/', '\n'];

    /// <summary>
    /// Pixels set by hand, x and y being the upper left corner: faces, and with a line around them weapons.
    /// '.' is nothing, 0-5 are the tones of the first material from outline to highlight, a-f those of the second,
    /// capitals the fixed colours of <see cref="Ramps"/>. Rows end with a line break or '/'.
    /// </summary>
    public Clay Grid(double x, double y, string rows, Material first = Material.Steel, Material second = Material.Wood, bool line = false)
    {
        Begin(first, 0, line);
        (first, second) = (Dye(first), Dye(second));
        int left = (int)Math.Round(x) + CentreX, row = GroundY - (int)Math.Round(y);
        foreach (string text in rows.Split(rowEnds, StringSplitOptions.RemoveEmptyEntries | StringSplitOptions.TrimEntries))
        {
            for (int i = 0; i < text.Length; i++)
            {
                char letter = text[i];
                if (letter == '.') continue;
                bool ofSecond = letter is >= 'a' and <= 'f';
                uint colour = ofSecond ? Ramps.Of(second)[letter - 'a'] : letter is >= '0' and <= '5' ? Ramps.Of(first)[letter - '0'] : Ramps.Letter(letter);
                dots[row * Width + left + i] = new() { Part = part, Material = ofSecond ? second : first, Fixed = colour, Height = 99 };
            }
            row++;
        }
        return this;
    }
}
