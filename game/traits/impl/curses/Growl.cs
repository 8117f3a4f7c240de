/*
 * Gives PartyCurse its chance and a ChillEffect, both sized by GrowlHelper for this trait
 * instance.
 */
namespace Vostle;

/// <summary>Slows down a whole party.</summary>
public sealed class Growl : PartyCurse
{
    private GrowlHelper Helper => GetHelper<GrowlHelper>();

    protected override float GetChance(CharacterInstance target) => Helper.GetChance(instance);

    protected override void Curse(WorldCharacter victim, WorldCharacter? dealer)
    {
        // Victims at 0 hp or less get no chill.
        if (victim.instance.hp > 0) victim.AddEffect(new ChillEffect(Helper.GetDuration(instance), Helper.GetAmount(instance), TraitID.GROWL), dealer);
    }
}
