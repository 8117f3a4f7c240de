using Engine;

namespace Vostle;

/// <summary>The portal's page: the world first, then who lives there, and below what one wins beside what it costs.</summary>
[Content]
public static class AetherEntryTemplate
{
    public static void Register()
    {
        Templates.Register("aether_monster", Monster);
        Templates.Register("aether_entry_scene", Build);
    }

    private static SceneObject Build()
    {
        var (heading, world, time, story) = (Text.Title("", color: Tone.Bright), Text.Title(), Text.Body(), Text.Lines());
        var (enter_text, price, price_icon) = (Text.Ringed("ENTER THE AETHER"), Text.Ringed(), new Image());
        var (splash, boss, monsters) = (new Image(), new Image(), Rectangle.At(8, 309, 254, 42));
        var view_of_world = new SceneObject("world", active: false)
        {
            Rectangle.Fill(), new SceneObject("view") { Rectangle.At(9, 199, 252, 82).Clipping(), splash.At(1, -33, 250, 130) },
            story.At(12, 286, 248, 22), new SceneObject("monsters") { monsters },
            new SceneObject("reward")
            {
                Rectangle.At(8, 353, 81, 37), Skin.Card(CharacterRarity.LEGENDARY), Text.Ringed("WIN", color: Tone.Bright).At(3, 14, 24, 9),
                MonsterWindow.Make(boss).At(29, 3, 49, 32, "boss"),
            },
        };
        var enter_lines = Line.Stack(enter_text, price);
        enter_lines.Spacing = 4;
        var enter = Buttons.Main(price_icon, enter_lines);
        var shop = Buttons.Holding(
            ButtonColor.PLUM, Icon.Picture("shop_aether").In(0, 3, 34, 19, "icon"), Text.Caption("SHOP", Align.Centre, Tone.Main).At(0, 24, 34, 7));
        return new("")
        {
            Rectangle.Fill(), new FabScene(),
            new AetherEntryScene
            {
                event_view = view_of_world, monster_fab = Templates.Get("aether_monster"), enter_button = enter, shop_button = shop,
                heading = heading, splash_heading = world, splash_image = splash,
                monster_list_container = monsters, world_description = story, boss_reward = boss, time_remaining_text = time,
                enter_button_text = enter_text, enter_price_icon = price_icon, enter_price_text = price,
                key_icon_spr = Skin.Sprite("icon_aether_key"), gem_icon_spr = Skin.Sprite("icon_gems"),
            },
            Skin.Fill(Tone.Outline).At(8, 198, 254, 84, "frame"), view_of_world, Plate(0, 11, heading, world), Plate(1, -11, time),
            shop.At(92, 353, 34, 37), enter.At(129, 353, 133, 37),
        };
    }

    private static SceneObject Monster() => MonsterWindow.Named(new() { image = new() }).At(0, 0, 30, 42, "");

    /// <summary>A plate in an upper corner of the view, as large as its words.</summary>
    private static SceneObject Plate(int side, float x, params ReadOnlySpan<Piece> lines)
    {
        var text = Line.Stack(lines);
        (text.Align, text.Insets) = (Align.TopLeft, new(6, 4, 6, 3));
        var plate = text.Owner.Named("plate");
        plate.Add(new Rectangle { AnchorMin = new(side, 1), AnchorMax = new(side, 1), Pivot = new(side, 1), Anchored = new(x, -201), Fit = Fit.Both });
        plate.Add(Skin.WorldPlate());
        return plate;
    }
}
