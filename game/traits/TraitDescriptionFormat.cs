using System.Globalization;

namespace Vostle;

public static class TraitDescriptionFormat
{
    /// <summary>"12.50%", "50%". By way of a decimal, since a float's own two digits would round down what looks like a half.</summary>
    public static string Percent(float val)
    {
        decimal percent = Math.Round((decimal)(val * 100f), 2, MidpointRounding.AwayFromZero);
        return percent.ToString(decimal.IsInteger(percent) ? "N0" : "N2", CultureInfo.InvariantCulture) + "%";
    }

    /// <summary>The gain of a factor.</summary>
    public static string Multiplier(float val) => "+" + Percent(val - 1);

    public static string Boost(float val) => "+" + Percent(val);
}
