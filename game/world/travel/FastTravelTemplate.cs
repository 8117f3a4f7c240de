using Engine;

namespace Vostle;

/// <summary>
/// The buttons for far journeys, above the world at the right: three ways out at home, elsewhere the way home. The tower's button stands before
/// its wall.
/// </summary>
[Content]
public static class FastTravelTemplate
{
    private const int height = 30;
    /// <summary>Seconds that the mouse rests on a button before its tip shows.</summary>
    private const float tip_delay = 0.8f;

    public static void Register() => Templates.Register("hud/upper/fast_travel", Build);

    private static SceneObject Build()
    {
        var (map_price, outpost_price) = (Text.Ringed(), Text.Ringed());
        var furthest_map = Buttons.Asking(
            ButtonColor.GREEN, Way("BEST MAP", Line.Of(Icon.Gems, map_price)), Way("SPEND", Line.Of("10 gems?")), armed: null);
        var outpost = Buttons.Make(ButtonColor.GREEN, Way("OUTPOST", Line.Of(Icon.Gold, outpost_price)));
        var first_map = Buttons.Make(ButtonColor.PLUM, Way("WALK OUT", Line.Of("Free")));
        Explain(furthest_map, "Straight to your furthest map, past all bosses before it");
        Explain(outpost, "Straight to your furthest outpost");
        Explain(first_map, "On foot from the first map");

        var (tower_name, tower_lock) = (Text.Body("", Align.Centre), Icon.Lock);
        var tower_button = Buttons.Holding(ButtonColor.PLUM, tower_name.Fill(top: 2));
        tower_button.Owner.Add(new Rectangle { AnchorMin = new(0, 0), AnchorMax = new(0, 0), SizeOffset = new(44, 28) });
        first_map.Owner.Add(new BeckoningSign());
        var home_button = Buttons.Holding(ButtonColor.PLUM, Icon.Of("home").In(0, 1, 32, 16, "icon"),
            Text.Caption("HOME", Align.Centre, Tone.Main).At(0, 18, 32, 6));
        home_button.Owner.Add(new Group());
        var signs = new SceneObject("forward_travel")
        {
            Rectangle.Fill(), new Group(),
            new SceneObject("roads")
            {
                Rectangle.At(104, 22, 163, height), new Group(),
                first_map.At(2, 0, 46, height), outpost.At(50, 0, 57, height), furthest_map.At(109, 0, 54, height),
            },
            tower_button.Owner.Named("tower_button").With(tower_lock.In(37, -4, 10, 10)),
        };
        return new("")
        {
            Rectangle.Fill(),
            new FastTravelUI
            {
                forward_travel_container = signs, furthest_map_button = furthest_map, furthest_outpost_button = outpost, first_map_button = first_map,
                tower_button = tower_button, tower_label = tower_name, tower_lock_icon = tower_lock, home_button = home_button,
                furthest_map_price_text = map_price, furthest_outpost_price_text = outpost_price,
            },
            signs, home_button.At(235, 22, 32, 30),
        };
    }

    private static void Explain(QVButton way, string words)
    {
        var tip = Tooltipped.Saying(words);
        tip.SetMinHoverTime(tip_delay);
        way.Owner.Add(tip);
    }

    /// <summary>All prices are equally high, with an icon or without, so that the names stand in one line.</summary>
    private static LayoutGroup Way(string where, LayoutGroup price)
    {
        price.Sized(46, 10);
        return Line.Titled(where, price);
    }
}
