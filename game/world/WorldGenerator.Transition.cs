using System.Numerics;
using Engine;

namespace Vostle;

public partial class WorldGenerator
{
    private static readonly Vector2 far_away = new(100_000);
    private const float entry_margin = 0.3f, lane = 0.5f, rest_before_uncovering = 0.25f;

    /// <summary>
    /// Does nothing while a transition runs. <paramref name="on_fade_complete"/>: the screen is covered;
    /// <paramref name="on_before_fade_in"/>: the new map stands, the party is on it.
    /// </summary>
    public void TransitionToChunkIdx(WorldChunkIndex wci, int dir, Action? on_fade_complete, Action? on_before_fade_in, Action? on_complete)
    {
        if (is_transitioning) return;
        this.dir = dir;
        bool is_accursed = wci.world_id == WorldID.REGULAR && wci.distance_idx != 0 && accursed_event_host.Roll(wci);
        Run(DoTransition(wci, is_accursed, () =>
        {
            this.on_fade_complete.Raise(wci, is_accursed);
            on_fade_complete.Raise();
        }, on_before_fade_in, on_complete));
    }

    private IEnumerator<Wait> DoTransition(WorldChunkIndex chunk_idx, bool is_accursed, Action on_after_fade_out, Action? on_before_fade_in, Action? on_complete)
    {
        is_transitioning = true;
        yield return Wait.For(transition_overlay.Run(transition_overlay.FadeIn(is_accursed)));
        VostleUtil.GetProfile().NoteMapReached(chunk_idx);
        if (is_accursed) accursed_event_host.NoteAccursedMapReached();

        bool does_place = dir != 0 && CanPlace();
        if (does_place)
        {
            // Nobody leads while the front monster waits to be revived; whoever falls for good meanwhile isn't placed.
            yield return Wait.Frame;
            while (CanPlace() && party.GetLeader() == null) yield return Wait.Frame;
            if (CanPlace()) party.Teleport(far_away);
        }
        on_after_fade_out();
        world.SetChunkIdx(chunk_idx, dir, is_accursed);
        if (does_place && CanPlace() && party.GetLeader() != null) Enter(world.GetCurrentChunk()!);
        on_before_fade_in.Raise();

        yield return Wait.RealSeconds(rest_before_uncovering);
        yield return Wait.For(transition_overlay.Run(transition_overlay.FadeOut(is_accursed)));
        is_transitioning = awaiting_ascension = false;
        on_complete.Raise();
    }

    /// <summary>Asked anew each time: another party may have taken over under the cover.</summary>
    private bool CanPlace() => is_inited && !party.GetIsDead();

    private void Enter(WorldChunk chunk)
    {
        var (left, right) = chunk.GetLocalEdges();
        party.Teleport(new(dir == 1 ? left + entry_margin : right - entry_margin, lane));
        party.Move(dir);
    }
}
