using Engine;

namespace Vostle;

/// <summary>Buttons that raise a monster's level.</summary>
public static class LevelButton
{
    /// <summary>
    /// An arrow over the price, at least 43 x 26 units large. The level that monsters must have gets long, so it has a line of its own, and the arrow
    /// moves beside the price.
    /// </summary>
    public static CharacterLevelButton Make()
    {
        var price = Price();
        var gold = Line.Stack(Icon.Of("up"), Gold(price));
        var (above, beside) = (Icon.Of("up"), Icon.Of("up"));
        var monsters = Line.Stack(above, Line.Of(beside, price.consumption_quantity_text, price.rarity_tab), price.consumption_level_text);
        (price.arrow_above, price.arrow_beside) = (above.Owner, beside.Owner);
        return Finish(price, gold, monsters, Buttons.Holding(ButtonColor.GREEN, gold.Fill(name: "gold_req"), monsters.Fill(name: "consumption_req")));
    }

    /// <summary>The same in one line, with words.</summary>
    public static CharacterLevelButton MakeWide()
    {
        var price = Price();
        var (gold, monsters) = (Gold(price), Line.Of(price.consumption_quantity_text, price.rarity_tab, price.consumption_level_text));
        // The picture of the coin has a margin, a number has none.
        monsters.Insets = new(3, 0, 0, 0);
        return Finish(price, gold, monsters, Buttons.Go(Icon.Of("up"), "Level up", gold, monsters));
    }

    private static CharacterLevelPriceView Price() => new()
    {
        gold_text = Text.Thin(), consumption_quantity_text = Text.Thin(), rarity_tab = new(), rarity_tab_sprites = Skin.RarityTabs(),
        consumption_level_text = Text.Caption("", Align.Centre, Tone.Main),
    };

    private static LayoutGroup Gold(CharacterLevelPriceView price) => Line.Of(Icon.Of("gold_small"), price.gold_text);

    private static CharacterLevelButton Finish(CharacterLevelPriceView price, LayoutGroup gold, LayoutGroup monsters, QVButton button)
    {
        (price.gold_req, price.consumption_req) = (gold.Owner, monsters.Owner);
        monsters.Owner.Active = false;
        var level_button = new CharacterLevelButton { level_up_clip = AudioClips.Get("level_up_clip"), price_view = price };
        button.Owner.Add(level_button);
        button.Owner.Add(price);
        return level_button;
    }
}
