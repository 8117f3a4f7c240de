/*
 * Shows a pack's contents as a row of tabs, one for each rarity in the dictionary, with its count.
 * The list's Init clears the old tabs and makes new ones in the order of the enum's values.
 */
using Engine;

namespace Vostle;

/// <summary>How many monsters of each rarity are in a pack.</summary>
public sealed class RarityTabList : Component
{
    public Template rarity_tab_fab;

    public void Init(IReadOnlyDictionary<CharacterRarity, int> rarity_to_quantity)
    {
        EngineUtil.DestroyAllChildren(Owner);
        foreach (var (rarity, quantity) in rarity_to_quantity.OrderBy(static entry => entry.Key))
            Templates.Make<RarityTab>(rarity_tab_fab, Owner).Init(rarity, quantity);
    }
}

public sealed class RarityTab : Component
{
    public IReadOnlyList<Sprite> sprites;
    public Image image;
    public Label? text;

    public void Init(CharacterRarity rarity, int quantity)
    {
        // The enum's value is the index, so the sprites must be in the enum's order and reach as
        // far as its highest rarity in use.
        image.Sprite = sprites[(int)rarity];
        text?.SetNumber(quantity);
    }
}
