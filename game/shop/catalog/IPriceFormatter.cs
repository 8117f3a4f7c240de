using System.Globalization;

namespace Vostle;

public interface IPriceFormatter
{
    string Format(IProductPrice price);
}

/// <summary>Writes prices. The game's own currencies have icons beside their numbers, so they need no sign.</summary>
public sealed class LocalPriceFormatter : IPriceFormatter
{
    public string Format(IProductPrice price) => price.Currency is "gems" or "glims" or "tickets"
        ? price.Amount.ToString("0.##", CultureInfo.InvariantCulture)
        : price.Amount.ToString("$#,##0.00", CultureInfo.InvariantCulture);
}
