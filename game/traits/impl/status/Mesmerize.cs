namespace Vostle;

/// <summary>Hypnotizes whom it hits, who then strikes its own party.</summary>
public sealed class Mesmerize : HitEffectTrait
{
    private const float boss_chance = 0.1f;

    private MesmerizeHelper Helper => GetHelper<MesmerizeHelper>();

    protected override float GetChance(CharacterInstance target) => target.def.is_boss ? boss_chance : Helper.GetChance(instance);

    protected override StatusEffect MakeEffect() => new StuporEffect(Helper.GetDuration(instance), Body, TraitID.MESMERIZE);
}
