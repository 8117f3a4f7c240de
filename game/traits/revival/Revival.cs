using Engine;

namespace Vostle;

/// <summary>
/// Brings a fallen monster back as soon as its body is gone. Until then its party is not beaten.
/// It goes on when the reviver's own body has vanished meanwhile.
/// </summary>
public sealed class Revival(ResurrectionTracker tracker, World world, CharacterInstance victim, CharacterInstance reviver)
{
    /// <summary>Seconds between two looks whether the body is gone.</summary>
    private const float look_again = 0.125f;

    public Action? on_revive;
    /// <summary>Called when it gives up: the map has changed, somebody else was faster, or the party is gone.</summary>
    public Action? on_abandon;
    /// <summary>Once begun, nothing stops it any more.</summary>
    public bool is_certain;

    /// <summary>Each reviver helps a monster once until the party has been at home.</summary>
    public static bool IsAllowed(ResurrectionTracker? tracker, CharacterInstance victim, CharacterInstance reviver) =>
        tracker != null && !tracker.IsPendingResurrection(victim.id) && tracker.GetNumResurrections(victim.id, reviver.id) == 0;

    /// <summary>To be called while the victim is still in its party.</summary>
    public void Begin()
    {
        var body = world.GetWorldCharacter(victim.id);
        tracker.Track(victim.id, reviver.id);
        tracker.Run(Steps(body, body?.party, world.GetCurrentChunk()?.idx));
    }

    private IEnumerator<Wait> Steps(WorldCharacter? body, WorldParty? party, WorldChunkIndex? chunk_idx)
    {
        for (bool is_first = true; ; is_first = false)
        {
            bool may_stop = is_first || !is_certain;
            if (party == null || may_stop && (victim.hp > 0 || world.GetCurrentChunk()?.idx != chunk_idx))
            {
                tracker.Cancel(victim.id, reviver.id);
                on_abandon?.Invoke();
                yield break;
            }
            if (!body.Exists()) break;
            yield return Wait.Seconds(look_again);
        }
        victim.hp = victim.max_hp;
        party.SyncToInstance();
        tracker.Fulfill(victim.id, reviver.id);
        on_revive?.Invoke();
    }
}
