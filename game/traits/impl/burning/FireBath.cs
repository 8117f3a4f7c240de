using Engine;

namespace Vostle;

/// <summary>Sets the whole enemy party on fire, and its own party warms itself by it.</summary>
public sealed class FireBath : Arsonist
{
    /// <summary>It flares up once more than other fires.</summary>
    protected override int GetNumStabs() => base.GetNumStabs() + 1;

    protected override Action<Damage>? MakeOnStab()
    {
        if (Body?.party is not { } friends) return null;
        float share = GetHelper<FireBathHelper>().GetHealPercent(instance);
        return stab =>
        {
            using var all = Snapshot.Of(friends.GetViewMembers());
            foreach (var friend in all) friend.TakeHeal((long)(stab.GetTotal() * share), TraitID.FIRE_BATH, null);
        };
    }
}
