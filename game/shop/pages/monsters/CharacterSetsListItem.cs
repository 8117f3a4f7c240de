/*
 * Fills the row of one set from its product: portraits, innate traits, card, button colour, bonus
 * gems and price. Init clears the two containers first, so it can be called again on the same row.
 */
using Engine;

namespace Vostle;

/// <summary>The row of a set: three monsters and some gems.</summary>
public sealed class CharacterSetsListItem : Component
{
    /// <summary>The colour of the button, by the set's place in its list.</summary>
    private static readonly ButtonColor[] button_colors = [ButtonColor.GREEN, ButtonColor.VIOLET, ButtonColor.GOLD];

    public Template creature_icon_fab;
    public Template trait_icon_fab;
    public SceneObject creature_container;
    public SceneObject trait_container;
    public ShopButton buy_button;
    public CurrencyView bonus;
    public CreatureSetProduct? product;

    public void Init(CreatureSetProduct product, Blocker? blocker)
    {
        this.product = product;
        EngineUtil.DestroyAllChildren(creature_container, immediate: true);
        EngineUtil.DestroyAllChildren(trait_container, immediate: true);
        foreach (var kind in product.GetCharacters())
            Templates.Make<CharacterPortrait>(creature_icon_fab, creature_container).Init(kind, show_trait: false, fusion_level: 0);
        // The traits go into a container of their own in the same order as the portraits, so the
        // second trait lies over the second monster.
        foreach (var kind in product.GetCharacters())
            Templates.Make<TraitIcon>(trait_icon_fab, trait_container).Init(new TraitInstance(TraitDefStore.Get(CharacterDefStore.Get(kind).ability), 1), null);
        // The card follows the rarest monster of the set.
        Get<Image>()!.Sprite = Skin.Sprite(Skin.CardName(product.GetCharacters().Max(static kind => CharacterDefStore.Get(kind).rarity)));
        // The colours repeat after three rows: places 0, 1 and 2 are green, violet and gold, and
        // place 3 is green again. The place counts all siblings, so leftover rows would shift the
        // colours.
        buy_button.Get<RaisedFace>()!.Color = button_colors[Owner.SiblingIndex % button_colors.Length];
        bonus.Init(new FiatPrice(product.GetBonusGems(), "gems", new LocalPriceFormatter()));
        buy_button.Init(product, null, null, blocker);
    }
}
