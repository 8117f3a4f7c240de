/*
 * Makes the owner fully resistant to magic and sometimes sends part of a magical blow back. The
 * return is worked out in OnBeforeTakeDamage from the blow's raw amounts, so the owner's own
 * resistance doesn't shrink it, and it goes out through SendBack.
 */
namespace Vostle;

/// <summary>Magic can't harm it, and sometimes blows back.</summary>
public sealed class Blowback : Reflector
{
    public override float GetMagicalResistance(CharacterInstance interrogator, CharacterInstance? attacker) =>
        interrogator == character ? GetHelper<BlowbackHelper>().GetResistance(instance) : 0;

    public override void OnBeforeTakeDamage(Damage damage, WorldCharacter? from_who)
    {
        // Counts only the magical parts, each less its anti_resistance. A magical 100 at 0.25 with
        // a physical second part gives 75, and at a multiplier of 0.4 the attacker gets 30.
        float magic = damage.type == DamageType.MAGICAL ? damage.amount * (1 - damage.anti_resistance) : 0;
        if (damage.secondary_type == DamageType.MAGICAL) magic += damage.secondary_amount * (1 - damage.secondary_anti_resistance);
        bool is_magical = damage.type == DamageType.MAGICAL || damage.secondary_type == DamageType.MAGICAL;
        // Unavoidable blows, the owner's own and those of dead attackers send nothing back.
        if (!is_magical || damage.is_unavoidable || from_who?.IsAlive() != true || from_who.instance.id == character.id) return;
        var helper = GetHelper<BlowbackHelper>();
        if (!Roll(helper.GetChance(instance))) return;
        NoteProc();
        SendBack(new(magic * helper.GetDamageMulti(instance), DamageType.MAGICAL, DamageElement.NONE), from_who);
    }
}

public sealed class BlowbackHelper : TraitInstanceHelper
{
    /// <summary>
    /// 1 stands for full resistance, shown as a percentage.
    /// </summary>
    public float GetResistance(TraitInstance instance) => 1;

    public float GetChance(TraitInstance instance) => 0.3f;

    public float GetDamageMulti(TraitInstance instance) => 0.4f;

    public override Dictionary<string, object> GetDescriptionParams(TraitInstance instance, CharacterInstance subject) => new()
    {
        ["resistance"] = TraitDescriptionFormat.Percent(GetResistance(instance)),
        ["chance"] = TraitDescriptionFormat.Percent(GetChance(instance)),
        ["blowback_percent"] = TraitDescriptionFormat.Percent(GetDamageMulti(instance)),
    };
}
