namespace Vostle;

/// <summary>Turns whom it hits against itself or its own party. Bosses fall for it half as often.</summary>
public abstract class MindTrick : HitEffectTrait
{
    private const float boss_chance = 0.1f;

    protected override float GetChance(CharacterInstance target) => target.def.is_boss ? boss_chance : base.GetChance(target);
}
