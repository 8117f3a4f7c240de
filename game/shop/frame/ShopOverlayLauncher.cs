using Engine;

namespace Vostle;

/// <summary>Opens the shop over the game, behind a gust of wind.</summary>
public sealed class ShopOverlayLauncher : Component
{
    private bool is_launching;

    public Template shop_overlay_fab;
    public World world;
    public PlayScene play_scene;
    public DropMessages drop_messages;
    public string page_to_load = "";
    public string to_highlight = "";

    /// <param name="page">Empty for the first one.</param>
    public void Launch(string page, string to_highlight)
    {
        if (is_launching || Objects.Find<ShopCanvas>() != null) return;
        is_launching = true;
        (page_to_load, this.to_highlight) = (page, to_highlight);
        Run(AwaitRest());
    }

    /// <summary>
    /// Whether the shop may open. The world sleeps behind it: a party that comes or goes would not arrive, and nobody could answer the card of a new
    /// monster. A change of maps goes on meanwhile.
    /// </summary>
    private bool IsGameAtRest => play_scene.IsPartyWhole && !drop_messages.IsDropping();

    private IEnumerator<Wait> AwaitRest()
    {
        while (!IsGameAtRest) yield return Wait.Frame;
        Wipe.Start("wind", () =>
        {
            is_launching = false;
            if (!this.Exists()) return;
            if (IsGameAtRest) Open();
            else Launch(page_to_load, to_highlight);
        });
    }

    public void GoToDeals(string to_highlight) => Launch("deals", to_highlight);

    internal void Open()
    {
        var shop = Pool.Take<ShopCanvas>(shop_overlay_fab);
        shop.Init(world, play_scene);
        switch (page_to_load)
        {
            case "deals": shop.GoToDeals(to_highlight); break;
            case "characters" or VostleProductCategory.creature_boxes: shop.GoToCharacters(); break;
            case "magic" or VostleProductCategory.warps: shop.GoToMagic(); break;
            case "aether": shop.GoToAether(); break;
        }
    }
}
