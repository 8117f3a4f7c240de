using Engine;

namespace Vostle;

/// <summary>A small shop among the other screens. Nothing leads here as long as there is the large one.</summary>
public sealed class ShopScene : Component
{
    public TabbedInterface tabs;
    public SceneObject view_container;
    public Template gem_view_fab;
    public Template warp_view_fab;

    public void Init()
    {
        tabs.on_change_tab += ShowView;
        tabs.Init(0);
    }

    private void ShowView(int tab)
    {
        EngineUtil.DestroyAllChildren(view_container);
        if (tab == 0) Templates.Make(gem_view_fab, view_container);
        else if (tab == 1) Templates.Make(warp_view_fab, view_container);
    }
}
