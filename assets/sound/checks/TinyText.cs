using Engine;

namespace Assets;

/// <summary>Capitals of 3 x 5 dots for names on sheets that no player sees. Each letter is followed by its rows.</summary>
internal static class TinyText
{
    private const string Glyphs = "A25755B65656C34443D65556E74647F74644G34553H55755I72227J11152K55655L44447M57755N65555O25552P65644Q25563R65655S34216T72222U55557V55552W55775X55255Y55222Z71247_00007.00002";
    private const string Digits = "75557262276124761216557117461634757712227775775716";

    public static void Draw(Picture picture, string text, int left, int top, uint colour)
    {
        foreach (char letter in text.ToUpperInvariant())
        {
            string rows = char.IsDigit(letter) ? Digits.Substring((letter - '0') * 5, 5) : Glyphs.Substring(Glyphs.IndexOf(letter) + 1, 5);
            for (int y = 0; y < 10; y++)
                for (int x = 0; x < 6; x++)
                    if ((rows[y / 2] - '0' >> (2 - x / 2) & 1) != 0) picture[left + x, top + y] = Picture.Pixel(colour);
            left += 8;
        }
    }
}
