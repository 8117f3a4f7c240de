/*
 * Passes healing from giver to receiver: Heal runs on the giver and calls TakeHeal on the target,
 * naming itself as the source.
 */
namespace Vostle;

public partial class WorldCharacter
{
    public void Heal(WorldCharacter target, long heals, TraitID causative_trait) => target.TakeHeal(heals, causative_trait, this);

    public void TakeHeal(long heals, TraitID causative_trait, WorldCharacter? from_who) { }

    public long ApplyIncomingHealFilter(long heal) => heal;

    /// <summary>Notes a heal that it gave.</summary>
    public void AttributeHeal(long heal) { }
}
