namespace Vostle;

/// <summary>Insults whom it hits, who then heals less.</summary>
public sealed class SharpTongue : HitEffectTrait
{
    protected override StatusEffect MakeEffect() => new DemoralizeEffect(Duration, GetHelper<SharpTongueHelper>().GetAmount(instance), TraitID.SHARP_TONGUE);
}
