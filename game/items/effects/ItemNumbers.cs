using System.Globalization;

namespace Vostle;

/// <summary>Strengths as they read in descriptions.</summary>
internal static class ItemNumbers
{
    /// <summary>Tenths are exact enough, and seven digits hide the errors of single precision: 1 - 0.8 reads as 20%.</summary>
    public static string Text(float number) => MathF.Round(number, 1).ToString("G7", CultureInfo.InvariantCulture);

    public static string Percent(float share) => Text(share * 100) + "%";
}
