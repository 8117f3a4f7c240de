using Engine;

namespace Vostle;

/// <summary>Signs at home, above the heads of those who rest there; the tower's own before its wall; and the way home in the corner.</summary>
[Content]
public static class FastTravelTemplate
{
    private const int width = 121, height = 22;

    public static void Register() => Templates.Register("hud/upper/fast_travel", Build);

    private static SceneObject Build()
    {
        var (map_price, outpost_price) = (Text.Ringed(), Text.Ringed());
        var furthest_map = Buttons.Asking(ButtonColor.GREEN, "", "Spend 10 gems?", armed: null);
        var (outpost, first_map) = (Buttons.Holding(ButtonColor.GREEN), Buttons.Holding(ButtonColor.PLUM));
        var (ride_light, walk_light) = (Light(outpost), Light(first_map));
        Write(furthest_map, furthest_map.content_container, "Best map", Line.Of(Icon.Gems, map_price));
        Write(outpost, outpost.Owner.Child("content")!, "Outpost", Line.Of(Icon.Gold, outpost_price));
        Write(first_map, first_map.Owner.Child("content")!, "Walk out");

        var (tower_name, tower_lock) = (Text.Body("", Align.Centre), Icon.Lock);
        var tower_button = Buttons.Holding(ButtonColor.PLUM, tower_name.Fill());
        first_map.Owner.Add(new BeckoningSign());
        var home_button = Buttons.Holding(ButtonColor.PLUM, Icon.Of("home").In(0, 1, 32, 16, "icon"), Text.Caption("HOME", Align.Centre, Tone.Main).At(0, 18, 32, 6));
        home_button.Owner.Add(new Group());
        var signs = new SceneObject("forward_travel")
        {
            Rectangle.Fill(), new Group(),
            new SceneObject("roads")
            {
                Rectangle.Fill(), new Group(),
                furthest_map.At(110, 23, width, height), outpost.At(110, 47, width, height), first_map.At(110, 71, width, height),
            },
            new SceneObject("tower") { new Rectangle { AnchorMin = new(0, 0), AnchorMax = new(0, 0), SizeOffset = new(44, 26) }, tower_button.Fill(), tower_lock.From(1, 1, 4, 6, 9, 11) },
        };
        var travel = new FastTravelUI
        {
            forward_travel_container = signs, furthest_map_button = furthest_map, furthest_outpost_button = outpost, first_map_button = first_map,
            tower_button = tower_button, tower_label = tower_name, tower_lock_icon = tower_lock, home_button = home_button,
            furthest_map_price_text = map_price, furthest_outpost_price_text = outpost_price,
        };
        signs.Add(new SetsOut { travel = travel, until_ride = ride_light, until_walk = walk_light });
        return new("") { Rectangle.Fill(), travel, signs, home_button.At(235, 22, 32, 30) };
    }

    /// <summary>Where to at the left, the price before the point.</summary>
    private static void Write(QVButton button, SceneObject inside, string where, LayoutGroup? price = null)
    {
        button.Get<RaisedFace>()!.Shape = "sign";
        inside.Add(Apart(Text.Ringed(where, Align.Left).Fill(8), "where"));
        if (price == null) return;
        price.Align = Align.Right;
        inside.Add(Apart(price.Fill(right: 14), "price"));
    }

    /// <summary>Behind the words. It grows toward the point.</summary>
    private static ProgressBar Light(QVButton button)
    {
        var bar = new ProgressBar { fill = new() { AnchorMin = new(0, 0), AnchorMax = new(0, 1), Pivot = new(0, 0) } };
        button.Owner.Child("content")!.Add(Apart(new("") { Rectangle.Fill(3, 3, 13, 6), bar, new SceneObject("light") { bar.fill, new Image { Color = Rgba.White with { A = 0.3f } } } }, "time"));
        return bar;
    }

    private static SceneObject Apart(SceneObject x, string name)
    {
        x.Get<Rectangle>()!.InLayout = false;
        return x.Named(name);
    }
}
