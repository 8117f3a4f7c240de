/*
 * Keeps the shop's products in one list, in the order they were added. GetProductByID searches
 * from the front, so the first match wins if two share an id.
 */
namespace Vostle;

/// <summary>All products in their order.</summary>
public sealed class QVIAPCatalog
{
    public readonly List<IProduct> products = [];

    public void AddProduct(IProduct product) => products.Add(product);

    public IReadOnlyList<IProduct> GetProducts() => products;

    public List<IProduct> GetProductsByCategory(string category) => products.FindAll(product => product.Category == category);

    public IProduct? GetProductByID(string id)
    {
        foreach (var product in products)
            if (product.Id == id) return product;
        return null;
    }

    public void RemoveProductsByCategory(string category)
    {
        // The marking has to come before RemoveAll, which drops the list's hold on these products.
        // A page that still shows one gets UNKNOWN from Buy, and nothing is billed.
        foreach (var product in products)
            if (product.Category == category && product is BaseProduct replaced) replaced.is_replaced = true;
        products.RemoveAll(product => product.Category == category);
    }
}
