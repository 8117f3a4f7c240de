using Engine;

namespace Vostle;

/// <summary>Sets the whole enemy party on fire, and its own party warms itself by it.</summary>
public sealed class FireBath : TraitImpl
{
    public override void OnAttack(List<CharacterInstance> targets, Damage damage, bool is_critical, WorldCharacter.TakeDamageResponse? take_dmg_res)
    {
        var helper = GetHelper<FireBathHelper>();
        if (take_dmg_res is not { did_avoid: false } || !Roll(helper.GetChance(instance))) return;
        NoteProc();
        var dealer = Body;
        var friends = dealer?.party;
        long stab_damage = (long)(damage.GetTotal() * helper.GetDamagePercent(instance));
        void Warm(Damage stab)
        {
            if (friends == null) return;
            using var all = Snapshot.Of(friends.GetViewMembers());
            foreach (var friend in all) friend.TakeHeal((long)(stab.GetTotal() * helper.GetHealPercent(instance)), TraitID.FIRE_BATH, null);
        }

        foreach (var target in targets)
        {
            if (world.GetWorldCharacter(target.id)?.party is not { } enemies) continue;
            using var all = Snapshot.Of(enemies.members);
            foreach (var enemy in all)
                FireDoTHelpers.Infect(
                    enemy, helper.GetTransmissionChance(instance), helper.GetTimeBetweenStabs(instance), helper.GetNumStabs(instance) + 1,
                    stab_damage, dealer, TraitID.FIRE_BATH, Warm);
        }
    }
}
