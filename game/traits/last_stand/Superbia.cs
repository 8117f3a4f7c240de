/*
 * Punishes attackers twice over: a landed hit may earn them a bleeding wound at once, and the one
 * that kills its bearer is struck by LastBlow after the death. SuperbiaHelper supplies the wound,
 * its chance and the killer's share.
 */
namespace Vostle;

/// <summary>Whoever strikes it may bleed, and its killer loses a third of his health.</summary>
public sealed class Superbia : LastBlow
{
    protected override float GetShare() => GetHelper<SuperbiaHelper>().GetPactMultiplier(instance);

    protected override Damage MakeDamage(float amount) => new(amount, DamageType.NONE, DamageElement.BLEED);

    public override void OnTakeDamage(Damage damage, bool did_avoid, WorldCharacter? from_who)
    {
        // Damage of type NONE, such as MakeDamage builds here, neither marks a killer nor causes a
        // wound.
        if (did_avoid || from_who?.IsAlive() != true || damage.type == DamageType.NONE) return;
        // Comes before the roll, so that a failed roll does not lose the killer.
        NoteDealer(from_who);
        var helper = GetHelper<SuperbiaHelper>();
        if (!Roll(helper.GetBleedChance(instance)) || Body is not { } owner) return;
        from_who.AddEffect(helper.MakeWound(instance, from_who, owner), owner);
        NoteProc();
    }
}

public sealed class SuperbiaHelper : BleederHelper
{
    public float GetPactMultiplier(TraitInstance instance) => 0.33f;

    public override Dictionary<string, object> GetDescriptionParams(TraitInstance instance, CharacterInstance subject) =>
        new(base.GetDescriptionParams(instance, subject)) { ["pact_percent"] = TraitDescriptionFormat.Percent(GetPactMultiplier(instance)) };
}
