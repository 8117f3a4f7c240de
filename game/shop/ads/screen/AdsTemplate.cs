/*
 * Builds the page of gifts and the view of a single milestone, each registered as a template. The
 * page has two boost cards side by side and the milestones below. As on other pages, components
 * are made first with their labels and buttons, and the same objects are then placed in the tree.
 * AdMilestoneScroller makes milestone views from the second template inside the container made
 * here.
 */
using Engine;

namespace Vostle;

/// <summary>The page of gifts. Watching is its golden button; the one that takes gems instead is smaller.</summary>
[Content]
public static class AdsTemplate
{
    /// <summary>
    /// Width of the container and of the texts in a milestone's view, which have to agree.
    /// </summary>
    private const int page_width = 174;

    /// <summary>
    /// The page looks up "ad_milestone" only when it is built, so the order of these two doesn't
    /// matter.
    /// </summary>
    public static void Register()
    {
        Templates.Register("ads_scene", Build);
        Templates.Register("ad_milestone", Milestone);
    }

    private static SceneObject Build()
    {
        var (gold, speed) = (Boost(), Boost());
        var (back, next) = (Buttons.Door(Icon.Of("previous")), Buttons.Door(Icon.Of("next")));
        // From 39 to 213, which leaves room for the back button (6 to 34) and the next button (218
        // to 246).
        var pages = new SceneObject("container") { Rectangle.At(39, 0, page_width, 86) };
        // The burst is placed at 126, 65 in the card. That is the middle of the claim button, 39 +
        // 14 + 146 / 2 = 126 across and 51 + 29 / 2 = 65.5 down, so the sparks spring from it.
        var scroller = new AdMilestoneScroller
        {
            ad_milestone_fab = Templates.Get("ad_milestone"), back_button = back, next_button = next, container = pages, burst = new() { reach = 60 },
        };
        return new("")
        {
            Rectangle.Fill(), new FabScene(), new AdsScene { gold_boostable = gold, speed_boostable = speed, milestone_scroller = scroller },
            Card(gold, CharacterRarity.LEGENDARY, "gold", "Gold").At(9, 199, 125, 100).Named("gold_boost"),
            Card(speed, CharacterRarity.RARE, "spd", "Speed").At(136, 199, 125, 100).Named("speed_boost"),
            new SceneObject("milestones")
            {
                Rectangle.At(9, 302, 252, 86), Skin.Card(), scroller, back.At(6, 22, 28, 44, "back_button"), next.At(218, 22, 28, 44, "next_button"), pages,
                scroller.burst.At(126, 65, 0, 0, "burst"),
            },
        };
    }

    /// <summary>
    /// Leaves out the skip button, which Card adds.
    /// </summary>
    private static AdBoostableView Boost() => new()
    {
        current_boost = Text.Figures(), time_remaining = Text.Body("", Align.Top, Tone.Quiet), watches_remaining = Text.Body("", Align.TopRight, Tone.Quiet),
        watch_button = Buttons.Main(Icon.Of("film"), "Watch show"), skip_price_label = Prices.View(),
    };

    private static SceneObject Card(AdBoostableView view, CharacterRarity edge, string icon, string name)
    {
        // Made around the view's own price label, so the price that the view sets appears on the
        // button. It has to be there before the view's Created, which listens to it.
        view.skip_button = Buttons.Go(Line.Titled("SKIP SHOW", view.skip_price_label));
        return new("")
        {
            Skin.Card(edge), view, Icon.Of(icon).In(6, 6, 10, 9, "icon"), Text.Title(name).At(19, 7, 50, 9, "name"),
            view.watches_remaining.At(60, 7, 58, 9, "watches_remaining"),
            view.current_boost.At(2, 21, 62, 17, "current_boost"), view.time_remaining.At(2, 43, 62, 9, "time_remaining"),
            view.skip_button.At(63, 21, 56, 30, "skip_button"), view.watch_button.At(6, 63, 113, 31, "watch_button"),
        };
    }

    /// <summary>
    /// The root needs its Group, because the scroller fades views through it.
    /// </summary>
    private static SceneObject Milestone()
    {
        var view = new AdMilestoneView
        {
            title = Text.Title("", Align.Top), effect_description = Text.Lines("", Align.Top),
            progress_bar = Bars.Gold(Text.Thin()), claim_button = Buttons.Main("Claim"),
            collect_clip = AudioClips.Get("collect_clip"),
        };
        // Always full, so it's set once. The tick takes the same place as the progress bar, and
        // AdMilestoneView shows only one of them.
        var done = Bars.Green();
        done.SetProgress(1);
        view.complete_indicator = new("complete_indicator") { Rectangle.At(14, 57, 146, 18), done.Fill(), Icon.Of("check").In(0, 0, 146, 18, "tick") };
        return new("")
        {
            Rectangle.Fill(), new Group(), view, view.title.At(0, 7, page_width, 9, "title"),
            view.effect_description.At(0, 23, page_width, 22, "effect_description"),
            view.progress_bar.At(14, 57, 146, 18, "progress_bar"), view.complete_indicator, view.claim_button.At(14, 51, 146, 29, "claim_button"),
        };
    }
}
