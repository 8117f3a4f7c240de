/*
 * Registers two icon templates, each a plum flag from IconFlag.Make with a component that is given
 * the flag's button. In the first the flag's label becomes the timer text, so the title is a text
 * of its own; in the second the label itself carries the title.
 */
using System.Numerics;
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
            // A smaller Y is further down, so the timer label sits 5 units lower than where
            // IconFlag puts it.
            label.Owner.Get<Rectangle>()!.Anchored += new Vector2(0, -5);
            words.Add(Text.Body("Starter Pack", Align.Left, Tone.Bright).At(0, 7, 73, 10, "name"));
            view.Add(new NBPAd { button = button, timer_text = label });
            return view;
        });
        Templates.Register("icons/warp_ad", static () =>
        {
            var (view, button, label, _) = IconFlag.Make(ButtonColor.PLUM, Icon.Of("warp"));
            (label.Text, label.Color) = ("Time warp", Tone.Bright);
            view.Add(new WarpAd { button = button });
            return view;
        });
    }
}
