/*
 * Shows the price of the next level as gold or as monsters to give up. The level button calls Sync
 * over and over, on the monster's page every frame, so two checks keep it cheap: the price is
 * fetched only for a new level, and the widgets are touched only for a new price.
 */
using Engine;

namespace Vostle;

/// <summary>What a monster's next level costs: gold, or so many monsters of a rarity and level.</summary>
public sealed class CharacterLevelPriceView : Component
{
    private CharacterInstance? character;
    /// <summary>
    /// Tells what the widgets show now, so Init leaves it as it is.
    /// </summary>
    private LevelPrice? last_synced_price;
    private long priced_level;

    public SceneObject gold_req;
    public Label gold_text;
    public SceneObject consumption_req;
    public Image rarity_tab;
    public Label consumption_quantity_text;
    public Label consumption_level_text;
    public List<Sprite> rarity_tab_sprites;
    /// <summary>None where words say what the button does.</summary>
    public SceneObject? arrow_above, arrow_beside;

    /// <summary>The price of the next level.</summary>
    public LevelPrice Price { get; private set; }

    public void Init(CharacterInstance character)
    {
        this.character = character;
        // No level counts as priced, so the next Sync fetches the price even if the new monster
        // has the old one's level. This takes levels to start above 0.
        priced_level = 0;
    }

    public void Sync()
    {
        if (character == null || character.level == priced_level) return;
        priced_level = character.level;
        var price = Price = character.GetLevelUpPrice();
        if (price == last_synced_price) return;
        last_synced_price = price;
        bool is_gold = price.gold > 0;
        gold_req.Active = is_gold;
        // With neither gold nor a quantity, both parts are hidden.
        consumption_req.Active = !is_gold && price.quantity >= 1;
        if (is_gold)
        {
            gold_text.Text = NumberAbbreviator.Suffix(price.gold, 2);
            return;
        }
        consumption_quantity_text.Text = $"{price.quantity}";
        // A rarity without a sprite in the list leaves the tab as it was.
        if ((int)price.rarity >= 0 && (int)price.rarity < rarity_tab_sprites.Count) rarity_tab.Sprite = rarity_tab_sprites[(int)price.rarity];
        consumption_level_text.Text = $"{price.min_level}+";
        // A min_level of 20 shows "20+" and the arrow beside it; 0 hides the label and shows the
        // arrow above.
        bool has_level = consumption_level_text.Owner.Active = price.min_level > 0;
        if (arrow_above != null) arrow_above.Active = !has_level;
        if (arrow_beside != null) arrow_beside.Active = has_level;
    }
}
