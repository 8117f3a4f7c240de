namespace Vostle;

/// <summary>For some time one category of products is cheaper, or gives more. Times are seconds since the year 1.</summary>
public class Promotion
{
    public string id = "";

    /// <summary>The kind of sale: all its instances have ids that begin so.</summary>
    public string def_id = "";
    public string category = "";
    public double start_time;

    /// <summary>The first moment at which it no longer runs.</summary>
    public double end_time;

    /// <summary>The share that is taken off a product's price.</summary>
    public Func<IProduct, float>? GetDiscount;

    /// <summary>Told of every gem pack that is delivered meanwhile.</summary>
    public Action<IProduct>? OnProductFulfill;

    public Func<ShowcaseBannerDef?>? GetBanner;
    public Func<HouseAdDef>? GetPromotionAdDef;
}
