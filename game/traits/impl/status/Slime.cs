namespace Vostle;

/// <summary>Slows down whom it hits.</summary>
public sealed class Slime : HitEffectTrait
{
    private SlimeHelper Helper => GetHelper<SlimeHelper>();

    protected override float GetChance(CharacterInstance target) => Helper.GetChance(instance);

    protected override StatusEffect MakeEffect() => new ChillEffect(Helper.GetDuration(instance), Helper.GetAmount(instance), TraitID.SLIME);
}
