/*
 * Heals its bearer by a share of its own maximum health whenever a member of the enemy party dies.
 * The share is 0.01 plus what the ability adds.
 */
namespace Vostle;

/// <summary>Eats from whatever its party kills.</summary>
public sealed class Scavenger : TraitImpl
{
    public override void OnEnemyPartyMemberDie(CharacterInstance victim)
    {
        // At full health it returns early, so no proc is noted for a heal without use.
        if (character.hp >= character.max_hp || Body is not { } owner) return;
        // The cast drops the fraction: 37.8 becomes 37.
        owner.TakeHeal((long)(GetHelper<ScavengerHelper>().GetHealAmount(instance) * owner.GetMaxHP()), TraitID.SCAVENGER, owner);
        NoteProc();
    }
}

public sealed class ScavengerHelper : TraitInstanceHelper
{
    /// <summary>The part of its own health that a kill restores.</summary>
    public float GetHealAmount(TraitInstance instance) => 0.01f + GetAbilityFloat(0.005f, instance);

    public override Dictionary<string, object> GetDescriptionParams(TraitInstance instance, CharacterInstance subject) =>
        new() { ["heal_percent"] = TraitDescriptionFormat.Percent(GetHealAmount(instance)) };
}
