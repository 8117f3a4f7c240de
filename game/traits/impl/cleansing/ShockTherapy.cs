/*
 * Points Cleanser at debuffs, which its Step removes through TakeDispell, with chance and cooldown
 * from ShockTherapyHelper.
 */
namespace Vostle;

/// <summary>Frees its party of stuns and curses.</summary>
public sealed class ShockTherapy : Cleanser
{
    protected override StatusEffectType Trouble => StatusEffectType.DEBUFF;

    protected override float GetChance() => GetHelper<ShockTherapyHelper>().GetChance(instance);

    protected override float GetCooldown() => GetHelper<ShockTherapyHelper>().GetCooldown(instance);
}
