/*
 * Turns pointer downs and ups into one call of on_hold for each long press. LongTouchListener
 * passes the events on and calls Step in every frame, which compares the real clock with the start
 * of the press.
 */
using Engine;

namespace Vostle;

/// <summary>Notices a press that is held; each press counts once.</summary>
public sealed class LongTouchListenerModel
{
    /// <summary>Stands for no pointer.</summary>
    private const int nobody = -666;

    public Action? on_hold;
    public int pointer_id = nobody;
    public double tap_start_time = -1;
    /// <summary>Seconds.</summary>
    public float hold_trigger_time = 0.5f;

    public void OnPointerDown(int pointer_id) => (this.pointer_id, tap_start_time) = (pointer_id, Clock.RealNow);

    public void OnPointerUp(int pointer_id) => (this.pointer_id, tap_start_time) = (nobody, -1);

    public void Step(float dt)
    {
        if (pointer_id == nobody || Clock.RealNow - tap_start_time <= hold_trigger_time) return;
        // The press is forgotten before the call, so the next Step returns early and on_hold isn't
        // raised again until a new press.
        OnPointerUp(pointer_id);
        on_hold.Raise();
    }

    public void Reset()
    {
        OnPointerUp(nobody);
        hold_trigger_time = 0.5f;
    }
}
