namespace Vostle;

/// <summary>Several products, which are sold out afterwards as if each had been bought.</summary>
public sealed class BundleProduct(string id, string category, IReadOnlyList<IProduct> products) : BaseProduct(id, category)
{
    public readonly IReadOnlyList<IProduct> products = products;

    public IReadOnlyList<IProduct> GetContents() => products;

    public override void Fulfill()
    {
        foreach (var product in products)
        {
            product.Fulfill();
            inventory_resolver.NotePurchase(product.Id);
        }
    }
}
