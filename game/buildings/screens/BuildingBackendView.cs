using Engine;

namespace Vostle;

/// <summary>Opens a building's sheet over the dimmed game, from a button on its card that shows once the building stands.</summary>
public sealed class BuildingBackendView : Component, IFrame
{
    private const float dimming = 0.7f;

    private BuildingListItem building_list_item;
    private int entrypoint_unlock_level;
    private Action? on_open_backend;
    private SceneObject? overlay_highlighter_go;
    private bool has_inited;

    public Template overlay_highlighter_fab = Templates.Get("overlay_highlighter");
    public QVButton entrypoint_button;
    /// <summary>The sheet.</summary>
    public SceneObject main_container;
    /// <summary>Called when the player has closed the sheet.</summary>
    public Action? on_click_overlay;

    protected override void Created()
    {
        entrypoint_button.OnClick += () => Open(false);
        if (main_container.Get<ClosableSheet>() is { } sheet) sheet.close_button.OnClick += Dismiss;
    }

    public void Init(BuildingListItem building_list_item, int entrypoint_unlock_level, Action? on_open_backend)
    {
        (this.building_list_item, this.entrypoint_unlock_level, this.on_open_backend) = (building_list_item, entrypoint_unlock_level, on_open_backend);
        SyncEntrypoint();
        has_inited = true;
    }

    public void Frame(float dt)
    {
        if (has_inited) SyncEntrypoint();
    }

    public void SyncEntrypoint()
    {
        int level = VostleUtil.GetProfile().GetBuildingLevel(building_list_item.GetBuildingID());
        building_list_item.ShowEntrypoint(entrypoint_button, level > entrypoint_unlock_level);
    }

    /// <summary>The card is centred for whoever comes from another screen and has not seen where it is.</summary>
    public void Open(bool center)
    {
        if (!has_inited || overlay_highlighter_go.Exists()) return;
        main_container.Active = !main_container.Active;
        if (!main_container.Active) return;
        building_list_item.SnapIfNotFullyVisible(center);
        overlay_highlighter_go = Templates.Make(overlay_highlighter_fab, EngineUtil.GetGUICanvas()!.Owner);
        overlay_highlighter_go.Get<OverlayHighlighter>()!.Init(main_container.Get<Rectangle>()!, dimming, Dismiss);
        on_open_backend.Raise();
    }

    private void Dismiss()
    {
        Close();
        on_click_overlay.Raise();
    }

    public void Close()
    {
        if (!has_inited) return;
        DismissHighlighter();
        main_container.Active = false;
    }

    /// <summary>Ends the dimming while the player chooses something outside the sheet.</summary>
    public void DisableHighlighter() => SetHighlighter(false);

    public void EnableHighlighter() => SetHighlighter(true);

    private void SetHighlighter(bool is_shown)
    {
        if (overlay_highlighter_go.Exists()) overlay_highlighter_go.Active = is_shown;
    }

    /// <summary>The dimming stands outside the screen and would darken the game for ever.</summary>
    protected override void Destroyed() => DismissHighlighter();

    private void DismissHighlighter()
    {
        if (overlay_highlighter_go.Exists())
        {
            // A dimming that is switched off could not fade.
            if (overlay_highlighter_go.Active) overlay_highlighter_go.Get<OverlayHighlighter>()!.PrettyDestroy();
            else Destroy(overlay_highlighter_go);
        }
        overlay_highlighter_go = null;
    }
}
