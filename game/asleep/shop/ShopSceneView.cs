using Engine;

namespace Vostle;

/// <summary>What the small shop shows behind one of its tabs.</summary>
public sealed class ShopSceneView : Component
{
    public Template item_fab;
    public SceneObject container;
    /// <summary>Gems or time warps.</summary>
    public string category;

    protected override void Started()
    {
        foreach (var product in VostleUtil.GetCatalogHost()!.GetProductsByCategory(category))
        {
            var item = Templates.Make(item_fab, container);
            if (product is GemProduct gems) item.Get<GemProductListItem>()!.Init(gems, null);
            else if (product is WarpProduct warp) item.Get<WarpProductListItem>()!.Init(warp, null);
        }
    }
}
