using System.Globalization;

namespace Vostle;

/// <summary>Shortens large amounts: 1.23K.</summary>
public static class NumberAbbreviator
{
    private const string Suffixes = "KMBtqQsSon";

    /// <summary>Digits are cut, never rounded, and the whole part always stays.</summary>
    public static string Suffix(double number, int max_digits)
    {
        int thousands = Magnitude(number) / 3;
        if (thousands < 1) return ((long)number).ToString(CultureInfo.InvariantCulture);

        // Fifteen digits hide what the division leaves over, but must not round 999.9... up to 1000.
        double shown = Math.Min(number / Math.Pow(10, thousands * 3), 999.999999999999);
        string text = shown.ToString("G15", CultureInfo.InvariantCulture);
        int point = text.IndexOf('.');
        if (point >= 0) text = max_digits > point ? text[..Math.Min(text.Length, max_digits + 1)] : text[..point];
        return text + (thousands <= Suffixes.Length ? Suffixes[thousands - 1] : '?');
    }

    public static string Scientific(double number, int sig_figs)
    {
        int p = Magnitude(number);
        return (number / Math.Pow(10, p)).ToString("F" + sig_figs, CultureInfo.InvariantCulture) + "e" + p;
    }

    /// <summary>The largest m with 10^m not above the number. The logarithm alone is one too high just below a power of ten.</summary>
    private static int Magnitude(double number)
    {
        if (!(number > 0)) return 0;
        int m = (int)Math.Floor(Math.Log10(number));
        return Math.Pow(10, m) > number ? m - 1 : m;
    }
}
