/*
 * Limits bleeding to targets that are already weak. Init sets the condition that a hit must meet,
 * and DeepCutHelper supplies its chance and threshold along with the strength and length of the
 * bleeding.
 */
namespace Vostle;

/// <summary>May make whom it strikes bleed for a minute, when half of its health or more is gone.</summary>
public sealed class DeepCut : Bleeder<DeepCutHelper>
{
    public override void Init(TraitInstance instance, CharacterInstance character, World world)
    {
        base.Init(instance, character, world);
        var helper = GetHelper<DeepCutHelper>();
        // Tested from left to right: the roll, then whether the target still has a body in the
        // world, then its share of health. The cast makes the division fractional: 50 of 100 gives
        // 0.5 and passes, 51 doesn't.
        condition = (target, _, _) =>
            Roll(helper.GetBleedChance(instance)) && world.GetWorldCharacter(target.id) != null
            && (float)target.hp / target.max_hp <= helper.GetHPThreshold(instance);
    }
}

public sealed class DeepCutHelper : BleederHelper
{
    public override float GetBleedChance(TraitInstance instance) => 0.25f;

    public override float GetBleedDuration(TraitInstance instance) => 60;

    public override float GetBleedDamagePercent(TraitInstance instance) => 0.1f;

    public override float GetSelfStabDamagePercent(TraitInstance instance) => 0.05f;

    public float GetHPThreshold(TraitInstance instance) => 0.5f;

    public override Dictionary<string, object> GetDescriptionParams(TraitInstance instance, CharacterInstance subject) =>
        new(base.GetDescriptionParams(instance, subject)) { ["threshold"] = TraitDescriptionFormat.Percent(GetHPThreshold(instance)) };
}
