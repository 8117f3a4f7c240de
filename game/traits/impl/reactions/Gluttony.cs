/*
 * Supplies Thorny with a chance and with a StunEffect whose duration comes from GluttonyHelper.
 */
namespace Vostle;

/// <summary>Whoever strikes it may get stuck.</summary>
public sealed class Gluttony : Thorny
{
    private GluttonyHelper Helper => GetHelper<GluttonyHelper>();

    protected override float GetChance() => Helper.GetChance(instance);

    protected override StatusEffect MakeEffect() => new StunEffect(Helper.GetDuration(instance), TraitID.GLUTTONY);
}
