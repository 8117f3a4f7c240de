using Engine;

namespace Vostle;

/// <summary>Buttons that raise a monster's level.</summary>
public static class LevelButton
{
    /// <summary>An arrow over the price, at least 43 x 26 units large.</summary>
    public static CharacterLevelButton Make()
    {
        var (price, gold, monsters) = Price();
        return Finish(price, Buttons.Holding(ButtonColor.GREEN,
            new SceneObject("arrow")
            {
                new Rectangle { AnchorMin = new(0.5f, 1), AnchorMax = new(0.5f, 1), Anchored = new(0, -6), Fit = Fit.Both }, Icon.Of("up"),
            },
            gold.From(0.5f, 0, 0, 1, 43, 11, "gold_req"), monsters.From(0.5f, 0, 0, 1, 43, 11, "consumption_req")));
    }

    /// <summary>The same in one line, with words.</summary>
    public static CharacterLevelButton MakeWide()
    {
        var (price, gold, monsters) = Price();
        // The picture of the coin has a margin, a number has none.
        monsters.Insets = new(3, 0, 0, 0);
        return Finish(price, Buttons.Go(Icon.Of("up"), "Level up", gold, monsters));
    }

    private static (CharacterLevelPriceView View, LayoutGroup Gold, LayoutGroup Monsters) Price()
    {
        var (gold, quantity, level, card) = (Text.Thin(), Text.Thin(), Text.Caption("", Align.Centre, Tone.Main), new Image());
        var gold_price = Line.Of(Icon.Of("gold_small"), gold);
        var monster_price = Line.Of(quantity, card, level);
        monster_price.Owner.Active = false;
        return (new()
        {
            gold_req = gold_price.Owner, gold_text = gold, consumption_req = monster_price.Owner, rarity_tab = card,
            consumption_quantity_text = quantity, consumption_level_text = level, rarity_tab_sprites = Skin.RarityTabs(),
        }, gold_price, monster_price);
    }

    private static CharacterLevelButton Finish(CharacterLevelPriceView price, QVButton button)
    {
        var level_button = new CharacterLevelButton { level_up_clip = AudioClips.Get("level_up_clip"), price_view = price };
        button.Owner.Add(level_button);
        button.Owner.Add(price);
        return level_button;
    }
}
