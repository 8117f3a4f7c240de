using System.Globalization;
using Engine;

namespace Vostle;

/// <summary>How much of a prize there is, and how likely it comes. What it is stands on the wheel; only the monster changes with the tower.</summary>
public sealed class SliceToken : Component
{
    public Label chance_label;
    public Label quantity_label;
    public Image rarity_tab;
    public List<Sprite> rarity_tab_sprites;
    public Image graphic;

    public void Init(WheelSliceDef def)
    {
        chance_label.Text = (def.chance * 100).ToString("N0", CultureInfo.InvariantCulture) + "%";
        quantity_label.Text = NumberAbbreviator.Suffix(def.quantity, 3);
        bool is_dummy = rarity_tab.Owner.Active = graphic.Owner.Active = PrizeIDHelpers.IsDummy(def.prize);
        if (!is_dummy) return;
        var kind = CharacterDefStore.Get(PrizeIDHelpers.ToPersonality(def.prize));
        rarity_tab.Sprite = rarity_tab_sprites[(int)kind.rarity];
        graphic.Sprite = CharacterDataHelpers.GetSprite(kind.personality, 0);
        graphic.Get<Rectangle>()!.Pivot = graphic.Sprite!.Pivot;
    }
}
