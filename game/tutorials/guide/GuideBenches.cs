/*
 * Opens the guide in a running game at a given page and inner tab, then compares pixels and checks
 * texts. Each sealed class only picks the two indices, which follow the page order in
 * PlayersGuideTemplate.Build and the order of labels given to AddTabs.
 */
using Engine;

namespace Vostle;

/// <summary>The player's guide, page by page.</summary>
public abstract class GuidePageBench(int page, int tab = 0) : ScreenBench
{
    public override void Open()
    {
        BenchPage.OpenGame(() =>
        {
            var guide = VostleUtil.GetPlayScene()!.Get<PlayersGuideSpawner>()!.Spawn(EngineUtil.GetRootCanvas()!.Owner);
            guide.Init(null);
            // Comes after guide.Init, which selects page 0 itself.
            guide.tabbed_interface.Init(page);
            // The page makes its inner tabs in Started, hence the delay; Basics has none and is
            // skipped by the null check.
            Tweens.Later(0.1f, () => guide.tabbed_interface.pages[page].GetInChildren<TabbedInterface>()?.ChangeTab(tab)).Real();
        });
        Until("it is open", () => Objects.Find<PlayersGuideOverlay>()?.tabbed_interface.GetCurrentTabIdx() == page);
        CheckPixels();
        CheckTexts(static () => EngineUtil.GetRootCanvas()!.Owner);
    }
}

public sealed class GuideBasicsBench() : GuidePageBench(0);

public sealed class GuideMonstersBench() : GuidePageBench(1, 3);

public sealed class GuideCoreTraitsBench() : GuidePageBench(2);

public sealed class GuideTraitsBench() : GuidePageBench(2, 1);

public sealed class GuideItemsBench() : GuidePageBench(3);

public sealed class GuideScrollsBench() : GuidePageBench(3, 1);
