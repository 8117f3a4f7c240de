/*
 * Shows the price of a trait's next level and enables the button when it can be paid. Init stores
 * the trait and its monster, and Sync must be called again after changes. Sync rebuilds the price
 * only when the level has changed, but checks each time whether the button may be pressed.
 */
using Engine;

namespace Vostle;

/// <summary>What the next level of a trait costs: so many monsters of a rarity, and what else they must have.</summary>
public sealed class TraitLevelButton : Component
{
    private TraitInstance? trait;
    private CharacterInstance? character;
    /// <summary>
    /// The level whose price is on show. Init sets it to 0, so a trait of level 1 or more is priced
    /// anew even if the one before had the same level.
    /// </summary>
    private int priced_level;
    private TraitLevelPrice price;

    /// <summary>The second line.</summary>
    public SceneObject row_1;
    public Label quantity_text;
    public Image rarity_card;
    public List<Sprite> rarity_tab_sprites;
    public Label secondary_text;
    public Image secondary_image;

    public void Init(TraitInstance trait, CharacterInstance character)
    {
        (this.trait, this.character, priced_level) = (trait, character, 0);
        Sync();
    }

    public void Sync()
    {
        if (trait == null || character == null) return;
        if (trait.level != priced_level) ShowPrice(trait);
        var button = Get<QVButton>()!;
        // Below the maximum the button stays half interactible even when the price cannot be paid;
        // at the maximum it is neither.
        button.is_half_interactible = trait.level < trait.GetMaxLevel();
        button.Interactable = button.is_half_interactible && trait.CanLevel(VostleUtil.GetProfile(), character);
    }

    private void ShowPrice(TraitInstance trait)
    {
        priced_level = trait.level;
        bool is_max = trait.level >= trait.GetMaxLevel();
        rarity_card.Owner.Active = !is_max;
        if (is_max)
        {
            quantity_text.Text = "MAX";
            row_1.Active = false;
            return;
        }
        price = trait.GetPriceOfNextLevel();
        quantity_text.Text = $"{price.quantity}";
        // A rarity without a picture leaves the card as it was.
        if ((int)price.rarity >= 0 && (int)price.rarity < rarity_tab_sprites.Count) rarity_card.Sprite = rarity_tab_sprites[(int)price.rarity];
        bool needs_trait = price.required_trait != TraitID.NONE;
        row_1.Active = price.min_level >= 1 || needs_trait;
        // A least level of 5 reads "5+" and hides the trait's picture, even if a trait is required
        // too. With only a trait required, "+" stands beside its picture.
        secondary_text.Text = price.min_level >= 1 ? $"{price.min_level}+" : "+";
        secondary_image.Owner.Active = price.min_level < 1 && needs_trait;
        if (needs_trait) secondary_image.Sprite = TraitHelpers.GetIcon(price.required_trait);
    }
}
