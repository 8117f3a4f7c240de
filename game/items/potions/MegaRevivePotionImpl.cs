/*
 * Fills the health of the party's instances, fallen or not, and then has the party take it over
 * through SyncToInstance. It does so only if somebody has fallen, the team isn't on its way home
 * and there is a party.
 */
using Engine;

namespace Vostle;

/// <summary>A potion that restores the whole party, its fallen members included.</summary>
public sealed class MegaRevivePotionImpl : InstantItemImpl
{
    public override void Activate(Action<bool> on_complete)
    {
        if (!Fallen.IsAnybody || Fallen.AreGoingHome || VostleUtil.GetPlayScene()?.GetPlayerParty() is not { } party)
        {
            // With nobody fallen the potion counts as used on the first map only; if somebody has
            // fallen, this path always reports false.
            on_complete(!Fallen.IsAnybody && Fallen.IsHome);
            return;
        }
        var res_tracker = VostleUtil.GetResTracker();
        using var members = Snapshot.Of(party.GetInstanceMembers());
        foreach (var member in members)
        {
            res_tracker?.Track(member.id, -1);
            member.hp = member.max_hp;
        }
        // Comes after the loop, so one sync covers all the restored members.
        party.SyncToInstance();
        foreach (var member in members) res_tracker?.Fulfill(member.id, -1);
        on_complete(true);
    }
}
