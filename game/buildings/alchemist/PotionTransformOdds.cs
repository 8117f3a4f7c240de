namespace Vostle;

/// <summary>What may become of an item, as chances that add up to 1.</summary>
public sealed class PotionTransformOdds
{
    /// <summary>Size and category of the item that is put in.</summary>
    public ItemSize og_size;
    public ItemCategory og_category;
    public float larger_chance;
    public float smaller_chance;
    public float same_chance;
    public float destroy_chance;
}
