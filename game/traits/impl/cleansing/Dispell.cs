using Engine;

namespace Vostle;

/// <summary>Frees teammates of stuns and curses, one at a time.</summary>
public sealed class Dispell : Cleanser
{
    protected override StatusEffectType Trouble => StatusEffectType.DEBUFF;

    protected override float GetChance() => GetHelper<DispellHelper>().GetChance(instance);

    protected override float GetCooldown() => GetHelper<DispellHelper>().GetCooldown(instance);

    protected override List<WorldCharacter> Choose(List<WorldCharacter> troubled) => [Util.Choose(troubled)];
}
