/*
 * Registers the small shop and the two views that ShopScene makes inside it, one for each tab. The
 * views share one layout and differ in their category, item template and entries; ShopSceneView
 * fills them with products once it starts.
 */
using Engine;

namespace Vostle;

[Content]
public static class ShopSceneTemplate
{
    public static void Register()
    {
        Templates.Register("shop/gem_view", static () => View(VostleProductCategory.gems, "shop/gem_item", ShopKit.Entries("gems")));
        Templates.Register("shop/warp_view", static () => View(VostleProductCategory.warps, "shop/warp_item", ShopKit.Entries("warps", 3, 3)));
        Templates.Register("shop_scene", Build);
    }

    private static SceneObject View(string category, string item, SceneObject entries)
    {
        var list = Lists.Down();
        // The same object is the list's content and the view's container, so items made in the
        // container appear in the list.
        list.Content!.Add(entries);
        return new("")
        {
            Rectangle.Fill(), new ShopSceneView { item_fab = Templates.Get(item), container = entries, category = category }, list.Fill(name: "list"),
        };
    }

    private static SceneObject Build()
    {
        // The order matters: ShopScene.ShowView takes index 0 for gems and 1 for time warps.
        var tabs = new TabbedInterface { tabs = [Buttons.Tab("Gems"), Buttons.Tab("Time warps")] };
        var views = new SceneObject("view_container") { Rectangle.At(9, 217, 252, 171) };
        return new("")
        {
            Rectangle.Fill(), new FabScene(), tabs,
            new ShopScene
            {
                tabs = tabs, view_container = views, gem_view_fab = Templates.Get("shop/gem_view"), warp_view_fab = Templates.Get("shop/warp_view"),
            },
            new SceneObject("tab_row") { Rectangle.At(8, 198, 254, 17), Skin.Fill(Tone.Sunk) },
            tabs.tabs[0].At(11, 198, 50, 17), tabs.tabs[1].At(62, 198, 72, 17), views,
        };
    }
}
