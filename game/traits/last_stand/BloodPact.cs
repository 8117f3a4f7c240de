/*
 * Lets the killer pay for the bearer's death. Landed hits go to NoteDealer, and LastBlow keeps the
 * dealer once health is down to 0, then strikes it shortly after the death with what MakeDamage
 * builds.
 */
namespace Vostle;

/// <summary>Its killer pays a third of its health, whatever it resists.</summary>
public sealed class BloodPact : LastBlow
{
    /// <summary>
    /// A killer with 3000 maximum health pays 990, a boss 495, as LastBlow halves its share.
    /// </summary>
    protected override float GetShare() => GetHelper<BloodPactHelper>().GetDamageMultiplier(instance);

    protected override Damage MakeDamage(float amount) =>
        new(amount, DamageType.PHYSICAL, DamageElement.NONE) { is_unavoidable = true, anti_resistance = 1 };

    public override void OnTakeDamage(Damage damage, bool did_avoid, WorldCharacter? from_who)
    {
        if (!did_avoid) NoteDealer(from_who);
    }
}

public sealed class BloodPactHelper : TraitInstanceHelper
{
    public override float GetDamageMultiplier(TraitInstance instance) => 0.33f;

    public override Dictionary<string, object> GetDescriptionParams(TraitInstance instance, CharacterInstance subject) =>
        new() { ["damage_percent"] = TraitDescriptionFormat.Percent(GetDamageMultiplier(instance)) };
}
