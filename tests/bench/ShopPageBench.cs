/*
 * Times the shop page by page: Show opens the overlay and turns to the tab named by Page, Open
 * leaves the shop first so that each call opens it anew, and Scroll pushes the list of the page
 * that is already open. Setup has to show the page once, since both benchmarks start from an open
 * shop.
 */
using BenchmarkDotNet.Attributes;
using Engine;
using Vostle;

namespace Bench;

/// <summary>The shop after its first visit: at most 8 ms for the frame in which it opens, and for each in which a page scrolls.</summary>
[Measured]
public class ShopPageBench
{
    private Host host = null!;
    private float speed = -2000;

    [Params("front", "deals_page", "gacha_page", "potions_page", "boosts_page", "monsters_page", "aether_page")]
    public string Page { get; set; } = "";

    [GlobalSetup]
    public void Setup()
    {
        host = Host.Headless(draw: true);
        Game.Open();
        host.RunUntil(static () => VostleUtil.GetPlayScene()?.GetPlayerParty()?.GetLeader() != null && Objects.FindName("preloader_root") == null);
        Show();
        host.Run(1);
    }

    [GlobalCleanup] public void Close() => host.Dispose();

    private void Show()
    {
        Objects.Find<ShopOverlayLauncher>()!.Open();
        Objects.Find<ShopOverlay>()!.tabs.ChangeTab(Page);
    }

    [Benchmark]
    public void Open()
    {
        Objects.Find<ShopCanvas>()!.Leave();
        Show();
        host.Frame();
    }

    [Benchmark]
    public void Scroll()
    {
        var list = Objects.FindName(Page)!.GetInChildren<ScrollView>()!;
        // Reversing within 1% of either end keeps the list in motion over any number of calls.
        if (list.NormalizedPosition.Y is <= 0.01f or >= 0.99f) speed = -speed;
        list.Velocity = new(0, speed);
        host.Frame();
    }
}
