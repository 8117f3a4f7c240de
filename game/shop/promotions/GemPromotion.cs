namespace Vostle;

/// <summary>More gems for the same price.</summary>
public sealed class GemPromotion : Promotion
{
    /// <summary>How many gems a pack brings, made from its <see cref="GemProduct.og_quantity"/>: its other quantity calls this function.</summary>
    public Func<GemProduct, int>? GetQuantity;
}
