namespace Vostle;

/// <summary>Slows down whom it hits.</summary>
public sealed class Slime : HitEffectTrait
{
    protected override StatusEffect MakeEffect() => new ChillEffect(Duration, GetHelper<SlimeHelper>().GetAmount(instance), TraitID.SLIME);
}
