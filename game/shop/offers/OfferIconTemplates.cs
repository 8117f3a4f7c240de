using Engine;

namespace Vostle;

/// <summary>The signs beside the world that lead into the shop.</summary>
[Content]
public static class OfferIconTemplates
{
    public static void Register()
    {
        Templates.Register("icons/nbp_ad", static () =>
        {
            var (view, button, label, words) = IconFlag.Make(ButtonColor.PLUM, Icon.Of("offer"));
            label.Owner.Get<Rectangle>()!.Anchored += new System.Numerics.Vector2(0, -5);
            words.Add(Text.Body("Starter pack", Align.Left, Tone.Bright).At(0, 7, 76, 10, "name"));
            view.Add(new NBPAd { button = button, timer_text = label });
            return view;
        });
        Templates.Register("icons/warp_ad", static () =>
        {
            var (icon, label) = (Icon.Of("warp"), Text.Caption("WARP", Align.Centre, Tone.Main));
            var button = Buttons.Holding(ButtonColor.PLUM, icon.In(0, 1, 30, 20, "icon"), label.At(0, 21, 30, 6, "label"));
            return new("") { Rectangle.At(0, 0, 30, 32), new Group(), new ConditionalIcon { icon = icon, label = label }, new WarpAd { button = button }, button.Fill(name: "button") };
        });
    }
}
