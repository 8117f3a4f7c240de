using System.Globalization;

namespace Vostle;

/// <summary>Writes an item's numbers for its description.</summary>
internal static class ItemNumbers
{
    /// <summary>Seven digits hide the errors of single precision: 1 - 0.8 reads as 20%.</summary>
    public static string Text(float number) => number.ToString("G7", CultureInfo.InvariantCulture);

    public static string Percent(float share) => Text(share * 100) + "%";
}
