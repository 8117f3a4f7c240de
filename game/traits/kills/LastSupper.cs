/*
 * Rewards a kill by healing, curing and dispelling the living members of its party, bearer
 * included. OnKill starts a cooldown that Step counts down, and until it runs out further kills do
 * nothing.
 */
namespace Vostle;

/// <summary>A kill may heal and cleanse its whole party. No effect ever takes hold of itself.</summary>
public sealed class LastSupper : TraitImpl
{
    private float cooldown_remaining;

    public override void OnKill(CharacterInstance victim, WorldParty? party)
    {
        var helper = GetHelper<LastSupperHelper>();
        // The cooldown is tested before the roll, and a failed roll does not start it.
        if (cooldown_remaining > 0 || !Roll(helper.GetChance(instance)) || Body is not { party: { } friends } owner) return;
        cooldown_remaining = helper.GetCooldown(instance);
        var guests = friends.GetViewMembers().FindAll(member => member.IsAlive());
        if (guests.Count == 0) return;
        NoteProc();
        foreach (var guest in guests)
        {
            guest.TakeHeal(guest.GetMaxHP(), TraitID.LAST_SUPPER, owner);
            guest.TakeCure(owner, this);
            guest.TakeDispell(owner, this);
        }
    }

    public override void Step(float dt)
    {
        // May end a little below 0, which counts as ready.
        if (cooldown_remaining > 0) cooldown_remaining -= dt;
    }

    public override bool GetCanBeAfflictedBy(StatusEffect effect) => false;
}

public sealed class LastSupperHelper : CleanserHelper;
