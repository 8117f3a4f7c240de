namespace Vostle;

public sealed class PotionProduct(string id, string category, ItemType potion_id) : BaseProduct(id, category)
{
    public ItemType PotionId { get; } = potion_id;

    public override bool CanFulfill() => Profile.data.item_inventory.Count < VostleProfileModel.max_num_items;

    public override void Fulfill()
    {
        if (!Profile.AddItemToInventory(new(PotionId), ItemSourcesAndSinks.IAP)) throw new InvalidOperationException("no room for another item");
        VostleAnalytics.BuyPotion(PotionId);
    }
}
