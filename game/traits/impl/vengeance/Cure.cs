using Engine;

namespace Vostle;

/// <summary>Frees teammates of what afflicts them, one at a time.</summary>
public sealed class Cure : Cleanser
{
    protected override StatusEffectType Trouble => StatusEffectType.AFFLICTION;

    protected override float GetChance() => GetHelper<CureHelper>().GetChance(instance);

    protected override float GetCooldown() => GetHelper<CureHelper>().GetCooldown(instance);

    protected override List<WorldCharacter> Choose(List<WorldCharacter> troubled) => [Util.Choose(troubled)];
}
