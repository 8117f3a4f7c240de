using System.Numerics;
using Engine;

namespace Vostle;

public partial class WorldGenerator
{
    private static readonly Vector2 far_away = new(100_000);
    /// <summary>Where the party enters a map, in the world's own units: how far from the map's edge, and how high.</summary>
    private const float entry_margin = 0.3f, lane = 0.5f;
    /// <summary>Seconds for which the new map stays covered.</summary>
    private const float rest_before_uncovering = 0.25f;

    /// <summary>
    /// Does nothing while a transition runs. <paramref name="on_fade_complete"/>: the screen is covered;
    /// <paramref name="on_before_fade_in"/>: the new map stands, the party is on it.
    /// </summary>
    public void TransitionToChunkIdx(WorldChunkIndex wci, int dir, Action? on_fade_complete, Action? on_before_fade_in, Action? on_complete)
    {
        if (is_transitioning) return;
        this.dir = dir;
        bool is_accursed = accursed_event_host.Roll(wci);
        Run(DoTransition(wci, is_accursed, () =>
        {
            this.on_fade_complete.Raise(wci, is_accursed);
            on_fade_complete.Raise();
        }, on_before_fade_in, on_complete));
    }

    private IEnumerator<Wait> DoTransition(
        WorldChunkIndex chunk_idx, bool is_accursed, Action on_after_fade_out, Action? on_before_fade_in, Action? on_complete)
    {
        is_transitioning = true;
        // The generator runs the cover itself: the shop may put the interface to sleep.
        yield return Wait.For(Run(transition_overlay.FadeIn(is_accursed)));
        VostleUtil.GetProfile().NoteMapReached(chunk_idx);
        if (is_accursed) accursed_event_host.NoteAccursedMapReached();

        if (dir != 0)
            do yield return Wait.Frame;
            while (IsAwaited());
        // A party that fell under the cover isn't moved: it is led home next.
        bool is_entering = dir != 0 && is_inited && !party.GetIsDead();
        if (is_entering) party.Teleport(far_away);
        on_after_fade_out();
        world.SetChunkIdx(chunk_idx, dir, is_accursed);
        if (is_entering) Enter(world.GetCurrentChunk()!);
        on_before_fade_in.Raise();

        yield return Wait.RealSeconds(rest_before_uncovering);
        yield return Wait.For(Run(transition_overlay.FadeOut(is_accursed)));
        is_transitioning = awaiting_ascension = false;
        on_complete.Raise();
    }

    /// <summary>Nobody leads while the front monster waits to be revived, or while another party takes over: both must arrive on the new map.</summary>
    private bool IsAwaited() => play_scene.IsChangingPlayerParty() || is_inited && !party.GetIsDead() && party.GetLeader() == null;

    private void Enter(WorldChunk chunk)
    {
        var (left, right) = chunk.GetLocalEdges();
        party.Teleport(new(dir == 1 ? left + entry_margin : right - entry_margin, lane));
        party.Move(dir);
    }
}
