/*
 * Shows one of two product lists under a row of tabs. Init opens the first tab, and each change of
 * tab makes ShowView throw the old view away and build the new one from its template. The view
 * then fills itself when it starts, from the products of its category.
 */
using Engine;

namespace Vostle;

/// <summary>A small counter beside the fights, for gems and time warps only.</summary>
public sealed class ShopScene : Component
{
    public TabbedInterface tabs;
    public SceneObject view_container;
    public Template gem_view_fab;
    public Template warp_view_fab;
    public WorkArea work_area;

    public void Init(WorkArea work_area)
    {
        this.work_area = work_area;
        tabs.on_change_tab += ShowView;
        tabs.Init(0);
    }

    private void ShowView(int tab)
    {
        // Loops over a snapshot, so that destroying views cannot disturb the list being walked.
        using (var old = Snapshot.Of(view_container.Children))
            foreach (var view in old) Destroy(view);
        if (tab is 0 or 1) Templates.Make(tab == 0 ? gem_view_fab : warp_view_fab, view_container);
    }
}

/// <summary>One row or card for each product of a kind.</summary>
public sealed class ShopSceneView : Component
{
    public Template item_fab;
    public SceneObject container;
    public string category;

    protected override void Started()
    {
        // Products of other types get no row.
        foreach (var product in VostleUtil.GetCatalogHost()!.GetProductsByCategory(category))
            if (product is GemProduct gems) Templates.Make<GemProductListItem>(item_fab, container).Init(gems, null);
            else if (product is WarpProduct warp) Templates.Make<WarpProductListItem>(item_fab, container).Init(warp, null);
    }
}
