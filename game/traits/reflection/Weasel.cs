/*
 * Answers an avoided hit by sending a share of it back through Reflect, which caps the blow at 0.6
 * of the attacker's maximum health.
 */
namespace Vostle;

/// <summary>Whoever misses it hurts itself.</summary>
public sealed class Weasel : Reflector
{
    public override void OnTakeDamage(Damage damage, bool did_avoid, WorldCharacter? from_who)
    {
        // Comparing with true also turns away a missing attacker, so from_who is not null below.
        if (!did_avoid || from_who?.IsAlive() != true) return;
        NoteProc();
        var helper = GetHelper<WeaselHelper>();
        // Against 1000 maximum health the cap is 600: a blow of 900 is scaled by 2/3.
        Reflect(damage, helper.GetDamageMultiplier(instance), helper.GetMaxDamageMulti(instance), from_who);
    }
}

public sealed class WeaselHelper : TraitInstanceHelper
{
    public override float GetDamageMultiplier(TraitInstance instance) => GetAbilityFloat(0.05f, instance);

    /// <summary>The largest part of the attacker's health that it takes.</summary>
    public float GetMaxDamageMulti(TraitInstance instance) => 0.6f;

    public override Dictionary<string, object> GetDescriptionParams(TraitInstance instance, CharacterInstance subject) => new()
    {
        ["damage_percent"] = TraitDescriptionFormat.Percent(GetDamageMultiplier(instance)),
        ["max_damage_percent"] = TraitDescriptionFormat.Percent(GetMaxDamageMulti(instance)),
    };
}
