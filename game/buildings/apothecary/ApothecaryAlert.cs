/*
 * Keeps the two places on the apothecary's counter in step with production. Each frame SyncAlert
 * hides a place that makes nothing, moves its bar and works out its state, and calls Show only
 * when that state has changed, since Show restarts animation and pulse. A click claims through the
 * place's own claim_fun and redraws nothing; the next frame picks up the result.
 */
using System.Numerics;
using Engine;

namespace Vostle;

/// <summary>The counter on the apothecary's card: what brews there, and what can be fetched.</summary>
public sealed class ApothecaryAlert : BuildingPanel, IFrame
{
    private const float pulse = 0.1f, pulse_period = 0.5f;

    private static readonly Rgba pale = new(1, 1, 1, 0.6f);

    public BuildingHost building_host;
    public SceneObject counter;
    public SceneObject offline_label;
    public AlertData scroll_state;
    public AlertData bottle_state;

    private ApothecaryImpl? Apothecary => building_host.GetImpl<ApothecaryImpl>(BuildingID.APOTHECARY);

    public override void Init(BuildingListItem list_item)
    {
        // The card's own signs are drawn over the counter.
        on_card.SiblingIndex = 0;
        // Each call adds a click handler, so Init is meant to run once per panel.
        RegisterClaimButtonListener(scroll_state);
        RegisterClaimButtonListener(bottle_state);
        Frame(0);
    }

    private void RegisterClaimButtonListener(AlertData state) => state.button.OnClick += () =>
    {
        if (Apothecary is not { } apothecary || state.progress_fun(apothecary) < 1) return;
        if (!state.claim_fun(apothecary)) LockTracker.Tell("NO ROOM", state.button);
    };

    public void Frame(float dt)
    {
        counter.Active = Apothecary != null;
        SyncAlert(scroll_state);
        SyncAlert(bottle_state);
    }

    public void SyncAlert(AlertData state)
    {
        // Without an apothecary or a current level the comparison is false. A used place therefore
        // proves that the apothecary exists, which the code below relies on.
        bool is_used = Apothecary?.GetCurrentProductionLevel() is { } made && state.quantity_fun(made) >= 1;
        (state.group.Alpha, state.group.TakesTouches) = (is_used ? 1 : 0, is_used);
        if (!is_used) return;

        float progress = state.progress_fun(Apothecary!);
        state.fill.SetProgress(progress);
        // Offline comes first: even a finished item is then pale and cannot be clicked.
        var now = !Apothecary!.IsOnline() ? AlertState.OFFLINE : progress >= 1 ? AlertState.DONE : AlertState.COOKING;
        if (now != state.last_synced_state) Show(state, now);
    }

    private void Show(AlertData state, AlertState now)
    {
        state.last_synced_state = now;
        bool is_done = now == AlertState.DONE;
        var animation = state.item_image.Get<AnimatedImage>()!;
        state.tween.Kill();
        // A pulse may be killed in mid-swing, which would leave the picture at an odd size.
        state.item_image.Owner.Scale = Vector2.One;
        if (is_done)
        {
            animation.Stop();
            state.item_image.Sprite = state.clickable_spr;
            state.tween = VostleUtil.MakePulseSequence(state.item_image.Owner, pulse, pulse_period);
            // Starts the pulse further on by half a pulse_period for each id, so places with ids 0
            // and 1 are 0.25 seconds apart.
            state.tween.Seek(state.id * pulse_period / 2);
        }
        else animation.Play();
        state.button.Interactable = is_done;
        state.dot.SetActive(is_done, is_done);
        state.item_image.Color = is_done ? Rgba.White : pale;
        state.fill.fill.Get<Image>()!.Sprite = Skin.Sprite(is_done ? "bar_fill_thin_green" : "bar_fill_thin_gold");
        // Both places write this one label, and both ask the same apothecary whether it is online.
        offline_label.Active = now == AlertState.OFFLINE;
    }
}
