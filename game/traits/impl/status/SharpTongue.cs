namespace Vostle;

/// <summary>Insults whom it hits, who then heals less.</summary>
public sealed class SharpTongue : HitEffectTrait
{
    private SharpTongueHelper Helper => GetHelper<SharpTongueHelper>();

    protected override float GetChance(CharacterInstance target) => Helper.GetChance(instance);

    protected override StatusEffect MakeEffect() => new DemoralizeEffect(Helper.GetDuration(instance), Helper.GetAmount(instance), TraitID.SHARP_TONGUE);
}
