/*
 * Spreads a kill to the rest of the victim's party as damage measured by their own maximum health.
 * OnKill does all the work, with the chance and the share taken from SavageHelper; is_proccing
 * guards it while the damage is dealt.
 */
namespace Vostle;

/// <summary>A kill may hurt all who stood with the victim.</summary>
public sealed class Savage : TraitImpl
{
    /// <summary>Its splash is under way: a kill by that brings no further one.</summary>
    private bool is_proccing;

    public override void OnKill(CharacterInstance victim, WorldParty? party)
    {
        var helper = GetHelper<SavageHelper>();
        if (is_proccing || party == null || !Roll(helper.GetChance(instance)) || Body is not { } owner) return;
        // With the victim left out, a party of one leaves nobody to hurt, and no proc is noted.
        var others = party.GetViewMembers().FindAll(member => member.instance.id != victim.id);
        if (others.Count == 0) return;
        NoteProc();
        // Must be set before the loop, since TakeDamage can kill and so lead back into OnKill.
        is_proccing = true;
        foreach (var other in others)
        {
            // At a share of 0.1, a member with 2000 maximum health takes 200.
            float amount = helper.GetDamageMulti(instance) * other.GetMaxHP();
            var damage = new Damage(amount, DamageType.NONE, DamageElement.NONE) { is_unavoidable = true, traits = [TraitID.SAVAGE] };
            other.TakeDamage(damage, false, false, owner);
        }
        is_proccing = false;
    }
}

public sealed class SavageHelper : TraitInstanceHelper
{
    public float GetChance(TraitInstance instance) => 0.1f + GetAbilityFloat(0.01f, instance);

    public float GetDamageMulti(TraitInstance instance) => 0.1f + GetAbilityFloat(0.01f, instance);

    public override Dictionary<string, object> GetDescriptionParams(TraitInstance instance, CharacterInstance subject) => new()
    {
        ["chance"] = TraitDescriptionFormat.Percent(GetChance(instance)),
        ["damage_percent"] = TraitDescriptionFormat.Percent(GetDamageMulti(instance)),
    };
}
