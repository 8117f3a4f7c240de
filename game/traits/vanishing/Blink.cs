/*
 * Rolls after each attack made while visible, and leaves hiding and reappearing to Vanisher.
 */
namespace Vostle;

/// <summary>May vanish after an attack.</summary>
public sealed class Blink : Vanisher
{
    public override void OnAttack(List<CharacterInstance> targets, Damage damage, bool is_critical, WorldCharacter.TakeDamageResponse? take_dmg_res)
    {
        if (!is_invisible && Roll(GetHelper<BlinkHelper>().GetChance(instance))) Vanish(GetHelper<BlinkHelper>().GetDuration(instance));
    }
}

/// <summary>
/// Chance 0.2 and 3 seconds are inherited from TroubleHelper.
/// </summary>
public sealed class BlinkHelper : TroubleHelper;
