/*
 * Fills one pack's row from its product: the icon, a count for each rarity, and the buy button. A
 * completed purchase opens the CardGate that sits with the given DropMessages.
 */
using Engine;

namespace Vostle;

/// <summary>Capsules from behind the portal, and what is surely in them.</summary>
public sealed class MonsterPackListItem : Component
{
    public Image icon;
    public ShopButton buy_button;
    public RarityTabList rarity_tabs;
    public MonsterPackProduct? product;

    public void Init(MonsterPackProduct product, DropMessages drop_messages, Blocker? blocker)
    {
        this.product = product;
        icon.Sprite = product.GetMetadataSprite("icon");
        icon.SetNativeSize();
        // Equal rarities are counted together: EPIC twice and another once gives two entries, 2
        // and 1. A rarity the pack lacks has no entry and so no tab.
        rarity_tabs.Init(product.GetRarities().CountBy(static rarity => rarity).ToDictionary());
        buy_button.Init(product, is_bought =>
        {
            if (is_bought) drop_messages.Get<CardGate>()!.Open();
        }, null, blocker);
    }
}
