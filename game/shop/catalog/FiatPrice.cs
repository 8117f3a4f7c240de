/*
 * Holds an amount in any currency and leaves its text to the formatter. Clone makes a separate
 * price, so a discount can change the copy's Amount alone.
 */
namespace Vostle;

public sealed class FiatPrice(decimal amount, string currency, IPriceFormatter price_formatter) : IProductPrice
{
    public readonly IPriceFormatter price_formatter = price_formatter;

    public decimal Amount { get; set; } = amount;

    public string Currency { get; set; } = currency;

    public override string ToString() => price_formatter.Format(this);

    public IProductPrice Clone() => new FiatPrice(Amount, Currency, price_formatter);
}
