/*
 * Replaces Bleeder's condition: besides the roll, the target needs a world body and a low enough
 * share of HP.
 */
namespace Vostle;

/// <summary>Wounds of the weak don't close for a minute.</summary>
public sealed class DeepCut : Bleeder<DeepCutHelper>
{
    public override void Init(TraitInstance instance, CharacterInstance character, World world)
    {
        base.Init(instance, character, world);
        var helper = GetHelper<DeepCutHelper>();
        // The cast keeps the fraction: 30 of 120 HP gives 0.25.
        condition = (target, _, _) =>
            Roll(helper.GetBleedChance(instance)) && world.GetWorldCharacter(target.id) != null
            && (float)target.hp / target.max_hp <= helper.GetHPThreshold(instance);
    }
}
