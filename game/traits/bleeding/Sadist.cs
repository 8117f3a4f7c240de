/*
 * Ties bleeding to critical hits through the condition set in Init.
 */
namespace Vostle;

/// <summary>Its critical hits make bleed.</summary>
public sealed class Sadist : Bleeder<SadistHelper>
{
    public override void Init(TraitInstance instance, CharacterInstance character, World world)
    {
        base.Init(instance, character, world);
        // The critical test comes first, so ordinary hits end there without a roll.
        condition = (_, _, is_critical) => is_critical && Roll(GetHelper<SadistHelper>().GetBleedChance(instance));
    }
}

public sealed class SadistHelper : BleederHelper
{
    public override float GetBleedChance(TraitInstance instance) => 0.4f + GetAbilityFloat(0.03f, instance);
}
