/*
 * Fills the card of one single monster from its product, with the portrait, the picture of its
 * ability, a card that follows its rarity, and a buy button that gets the page's blocker.
 */
using Engine;

namespace Vostle;

public sealed class CharacterSingleListItem : Component
{
    public CharacterPortrait portrait;
    public Image ability_icon;
    public ShopButton buy_button;
    public CreatureSingleProduct? product;

    public void Init(CreatureSingleProduct product, Blocker? blocker)
    {
        this.product = product;
        portrait.Init(product.GetCharacter(), show_trait: false, fusion_level: 0);
        ability_icon.Sprite = product.GetAbilitySprite();
        Get<Image>()!.Sprite = Skin.Sprite(Skin.CardName(CharacterDefStore.Get(product.GetCharacter()).rarity));
        buy_button.Init(product, null, null, blocker);
    }
}
