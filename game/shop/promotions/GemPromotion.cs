namespace Vostle;

/// <summary>More gems for the same price.</summary>
public sealed class GemPromotion : Promotion
{
    /// <summary>Reckons with <see cref="GemProduct.og_quantity"/>: the pack's quantity comes from here.</summary>
    public Func<GemProduct, int>? GetQuantity;
}
