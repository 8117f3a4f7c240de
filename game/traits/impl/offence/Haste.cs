/*
 * Multiplies the bearer's attack speed by the helper's factor; others keep theirs.
 */
namespace Vostle;

/// <summary>Swings faster.</summary>
public sealed class Haste : TraitImpl
{
    public override float AttackSpeedFilter(float speed, CharacterInstance subject) => subject == character ? speed * GetHelper<HasteHelper>().GetSpeedMulti(instance) : speed;
}
