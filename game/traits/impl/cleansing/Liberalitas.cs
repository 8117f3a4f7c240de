namespace Vostle;

/// <summary>Frees its party of bleeding, fire and poison.</summary>
public sealed class Liberalitas : Cleanser
{
    protected override StatusEffectType Trouble => StatusEffectType.AFFLICTION;

    protected override float GetChance() => GetHelper<LiberalitasHelper>().GetChance(instance);

    protected override float GetCooldown() => GetHelper<LiberalitasHelper>().GetCooldown(instance);
}
