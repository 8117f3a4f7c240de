using Engine;

namespace Vostle;

/// <summary>The card's back lists all levels. It is as wide as the screen, so it lies over the list.</summary>
public partial class BuildingListItem
{
    private const float fade_time = 0.25f, paled = 0.5f, dimming = 0.25f;

    private BuildingInfo? info_container;
    private OverlayHighlighter? overlay_highlighter;

    public QVButton info_button;
    /// <summary>The building's words open its levels, too.</summary>
    public QVButton words_button;
    public Template building_info_fab;
    public Template overlay_highlighter_fab;

    private bool IsTurning => Tweens.IsAnimating(main_container);

    private void OpenInfo()
    {
        if (IsTurning || info_container.Exists()) return;
        SnapIfNotFullyVisible(false);
        main_container.Fade(paled, fade_time).Real();
        info_container = Templates.Make<BuildingInfo>(building_info_fab, Owner.GetInParents<BuildingsScene>()!.Owner);
        info_container.cancel_info_button.OnClick += CloseInfo;
        info_container.PopulateInfo(building_id, Level);
        info_container.Get<Group>()!.Fade(1, fade_time).Real();
        overlay_highlighter = Templates.Make<OverlayHighlighter>(overlay_highlighter_fab, EngineUtil.GetGUICanvas()!.Owner);
        overlay_highlighter.Init(info_container.Get<Rectangle>()!, dimming, info_container.cancel_info_button.Press);
    }

    private void CloseInfo()
    {
        if (IsTurning || info_container.OrNone() is not { } info) return;
        overlay_highlighter.OrNone()?.PrettyDestroy();
        main_container.Fade(1, fade_time).Real();
        info.Get<Group>()!.Fade(0, fade_time).Real().OnComplete(() => Destroy(info.Owner));
        info_container = null;
    }

    /// <summary>The dimming stands outside the screen and would outlive the card.</summary>
    protected override void Destroyed() => overlay_highlighter.OrNone()?.PrettyDestroy();
}
