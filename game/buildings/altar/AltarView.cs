using Engine;

namespace Vostle;

/// <summary>The altar's sheet, in which one pages through the tributes, and on its card how far the current one is.</summary>
public sealed class AltarView : BuildingPanel, IFrame
{
    private const float fade_time = 0.5f;

    private Tribute? current_tribute;
    private int last_synced_tribute_idx;
    private Tween swirl_glow_tween;

    public WorkArea work_area;
    public BuildingHost building_host;
    public Template tribute_fab;
    public ProgressBar external_bar;
    public SceneObject external_offline_label;
    public SceneObject tribute_browser_container;
    public QVButton prev_arrow;
    public QVButton next_arrow;
    /// <summary>The light over the button on the card.</summary>
    public Image glow;

    private AltarImpl? Altar => building_host.GetImpl<AltarImpl>(BuildingID.ALTAR);

    protected override void Created()
    {
        prev_arrow.OnClick += () => SetTribute(last_synced_tribute_idx - 1);
        next_arrow.OnClick += () => SetTribute(last_synced_tribute_idx + 1);
    }

    public override void Init(BuildingListItem list_item)
    {
        Get<BuildingBackendView>()!.Init(list_item, 0, OnOpenBackend);
        Frame(0);
    }

    /// <summary>Opens the sheet for whoever comes from another screen.</summary>
    public void Open() => Get<BuildingBackendView>()!.Open(true);

    /// <summary>Begins with the tribute that comes next.</summary>
    public void OnOpenBackend()
    {
        if (Altar is { } altar) SetTribute(altar.GetCurrentTribute().id);
    }

    public void SetTribute(int idx)
    {
        if (Altar is not { } altar || idx < 0 || idx >= altar.GetNumTributesUnlocked()) return;
        if (current_tribute.OrNone() is { } last) last.Leave(fade_time);
        current_tribute = Templates.Make<Tribute>(tribute_fab, tribute_browser_container);
        current_tribute.Init(TributeDefStore.Get(idx)!, work_area, altar, OnClaim);
        current_tribute.Get<Group>()!.Fade(1, fade_time).Real();
        last_synced_tribute_idx = idx;
    }

    private void OnClaim(int id) => SetTribute(id + 1);

    public void Frame(float dt)
    {
        if (Altar is not { } altar) return;
        prev_arrow.Interactable = last_synced_tribute_idx > 0;
        next_arrow.Interactable = last_synced_tribute_idx < altar.GetNumTributesUnlocked() - 1;
        external_bar.Owner.Active = altar.IsPayingTribute();
        if (altar.IsPayingTribute()) external_bar.SetProgress(altar.IsTributeReady() ? 1 : altar.GetRelativeTimeRemaining());
        external_offline_label.Active = !altar.IsOnline();
        SyncSwirlGlow(altar);
    }

    /// <summary>The button on the card glows while a tribute can be paid or claimed.</summary>
    private void SyncSwirlGlow(AltarImpl altar)
    {
        bool is_glowing = altar.IsReady();
        if (is_glowing == glow.Owner.Active) return;
        glow.Owner.Active = is_glowing;
        swirl_glow_tween.Kill();
        glow.Color = Rgba.White;
        if (is_glowing) swirl_glow_tween = glow.Fade(0, fade_time).Ease(EaseKind.InOutSine).Loops(Tweens.Endless, LoopMode.BackAndForth).Real();
    }
}
