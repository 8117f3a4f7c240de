/*
 * Registers the templates of the small shop and holds a bench that plays through it. The scene's
 * template finds the two view templates by name, and each view finds its item template as "shop/"
 * plus the item's name. The names given to Register must therefore match those lookups.
 */
using Engine;

namespace Vostle;

[Content]
public static class ShopSceneTemplate
{
    public static void Register()
    {
        Templates.Register("shop_scene", Build);
        Templates.Register("shop/gem_view", static () => View("gem_item", VostleProductCategory.gems, 1));
        Templates.Register("shop/warp_view", static () => View("warp_item", VostleProductCategory.warps, 3));
    }

    private static SceneObject Build()
    {
        var (gems, warps) = (Buttons.Tab("Gems"), Buttons.Tab("Warps"));
        // The order counts: ShopScene.ShowView takes tab 0 for gems and tab 1 for warps, and the
        // bench presses tabs[1] to reach the warps.
        var tabs = new TabbedInterface { tabs = [gems, warps] };
        var container = new SceneObject("view_container");
        return new("")
        {
            Rectangle.Fill(), new FabScene(), tabs,
            new ShopScene { tabs = tabs, view_container = container, gem_view_fab = Templates.Get("shop/gem_view"), warp_view_fab = Templates.Get("shop/warp_view") },
            new SceneObject("tab_row") { Rectangle.At(8, 198, 254, 17), Skin.Fill(Tone.Sunk) },
            gems.At(11, 198, 50, 17), warps.At(62, 198, 50, 17), container.At(8, 216, 254, 173),
        };
    }

    private static SceneObject View(string item, string category, int columns)
    {
        // The entries serve twice: they are the content of the scrolling list, and the container
        // into which ShopSceneView puts its items.
        var (list, entries) = (Lists.Down(), ShopKit.Entries("entries", columns, 3));
        list.Content!.Add(entries);
        return new("") { Rectangle.Fill(), new ShopSceneView { item_fab = Templates.Get("shop/" + item), container = entries, category = category }, list.Fill(name: "list") };
    }
}

/// <summary>Nothing in the game leads there yet.</summary>
public sealed class ShopCounterBench : ScreenBench
{
    public override void Open()
    {
        BenchMonsters.OpenGame(static () => VostleUtil.GetPlayScene()!.work_area.GoToShopScene());
        Until("gems are sold", static () => Objects.FindAll<GemProductListItem>().Count > 0);
        CheckPixels();
        CheckTexts();
        Step("time warps", static () => Objects.Find<ShopScene>()!.tabs.tabs[1].Press());
        // Waits for the gems to be gone as well, which shows that the old view was cleared and not
        // just covered.
        Until("time is sold", static () => Objects.FindAll<WarpProductListItem>().Count > 0 && Objects.FindAll<GemProductListItem>().Count == 0);
        CheckPixels();
        CheckTexts();
    }
}
