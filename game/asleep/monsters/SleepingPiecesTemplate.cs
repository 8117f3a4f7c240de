using Engine;

namespace Vostle;

/// <summary>Parts of monster screens that no screen shows now.</summary>
[Content]
public static class SleepingPiecesTemplate
{
    public static void Register()
    {
        Templates.Register("sell_button", Sell);
        Templates.Register("character_stats", Stats);
        Templates.Register("character_info_blocker", Blocker);
        Templates.Register("character_icon", static () => new("")
        {
            new Rectangle { AnchorMin = new(0, 1), AnchorMax = new(0, 1), Pivot = new(0, 1), Fit = Fit.Both }, new Image(), new CharacterIcon(),
        });
        Templates.Register("inventory_item_proxy", Proxy);
    }

    private static SceneObject Sell()
    {
        var (label, price) = (Text.Ringed("SELL"), Text.Ringed());
        var button = Buttons.Stop(label, Line.Of(Icon.Gold, price));
        button.Owner.Add(new SellButton { label = label, price = price, overlay_highlighter_fab = Templates.Get("overlay_highlighter") });
        return button.At(0, 0, 70, 23, "");
    }

    private static SceneObject Stats()
    {
        Label[] texts = [.. Enumerable.Range(0, 6).Select(static _ => Text.Body())];
        var container = new SceneObject("stats") { Rectangle.Fill(6, 5, 6, 4), new Column { Spacing = 2 }, texts.Select(static text => text.Free("text")) };
        return new("")
        {
            Rectangle.At(0, 0, 84, 73), Skin.Hollow(), container,
            new CharacterStats
            {
                stats_container = container, vit_text = texts[0], str_text = texts[1], int_text = texts[2],
                spd_text = texts[3], dps_text = texts[4], hps_text = texts[5],
            },
        };
    }

    /// <summary>Over the work area: the monster, its buttons, and what it can do.</summary>
    private static SceneObject Blocker()
    {
        var (left, middle, top) = (Panel().At(8, 198, 186, 58, "left"), Panel().At(8, 258, 254, 131, "middle"), Panel().At(194, 198, 68, 58, "top"));
        return new("") { Rectangle.Fill(), new CharacterInfoBlocker { left = left.Hidden(), middle = middle.Hidden(), top = top.Hidden() }, left, middle, top };
    }

    private static Image Panel()
    {
        var panel = Skin.Fill(Tone.Dimmer);
        panel.TakesTouches = true;
        return panel;
    }

    private static SceneObject Proxy()
    {
        var picture = new Image();
        return new("")
        {
            Rectangle.Middle(41, 40), new CharacterPortrait { image = picture }, new CharacterInventoryListItemProxy(), MonsterWindow.Make(picture).Fill(),
        };
    }
}
