/*
 * Finds prices by product id in a dictionary that is filled beforehand. AddPrice throws on an id
 * that is already there, and GetPrice throws on one that is missing.
 */
namespace Vostle;

public interface IPriceResolver
{
    /// <summary>The price of a product: the price itself, no copy.</summary>
    IProductPrice GetPrice(string id);
}

public sealed class LocalPriceResolver : IPriceResolver
{
    public readonly Dictionary<string, IProductPrice> prices = [];

    public void AddPrice(string id, IProductPrice price) => prices.Add(id, price);

    public IProductPrice GetPrice(string id) =>
        prices.TryGetValue(id, out var price) ? price : throw new KeyNotFoundException($"price not resolvable for product id {id}");
}
