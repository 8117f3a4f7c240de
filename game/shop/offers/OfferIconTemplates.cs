using System.Numerics;
using Engine;

namespace Vostle;

/// <summary>The signs beside the world that lead into the shop.</summary>
[Content]
public static class OfferIconTemplates
{
    private static readonly Vector2 below_name = new(0, -5);

    public static void Register()
    {
        Templates.Register("icons/nbp_ad", static () =>
        {
            var (view, button, label, words) = IconFlag.Make(ButtonColor.PLUM, Icon.Of("offer"));
            label.Owner.Get<Rectangle>()!.Anchored += below_name;
            words.Add(Name("Starter pack"));
            view.Add(new NBPAd { button = button, timer_text = label });
            return view;
        });
        Templates.Register("icons/warp_ad", static () =>
        {
            var (view, button, label, words) = IconFlag.Make(ButtonColor.PLUM, Icon.Of("warp"));
            label.Owner.Get<Rectangle>()!.Anchored += below_name;
            // Whoever has had it no longer sees this sign.
            label.Text = "First one free";
            words.Add(Name("Time warp"));
            view.Add(new WarpAd { button = button });
            return view;
        });
    }

    private static SceneObject Name(string name) => Text.Body(name, Align.Left, Tone.Bright).At(0, 7, 73, 10, "name");
}
