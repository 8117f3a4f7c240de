namespace Vostle;

/// <summary>Saved: the stock of one product, <see cref="int.MaxValue"/> for unlimited. A date of -1 sets no bound.</summary>
public sealed class ProductAvailability
{
    public string product_id = "";
    public int quantity;
    public ProductStatus status;
    public double start_date = -1;
    public double end_date = -1;

    public ProductAvailability() { }

    public ProductAvailability(string product_id, int quantity, ProductStatus status)
    {
        this.product_id = product_id;
        this.quantity = quantity;
        this.status = status;
    }
}
