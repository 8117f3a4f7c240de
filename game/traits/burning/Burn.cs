/*
 * Narrows the fire of Arsonist from a whole party to the target alone.
 */
namespace Vostle;

/// <summary>Sets on fire whom it hits.</summary>
public sealed class Burn : Arsonist
{
    /// <summary>
    /// A target without a body in the world gives an empty list, so nothing is lit.
    /// </summary>
    protected override List<WorldCharacter> GetVictims(CharacterInstance target) => world.GetWorldCharacter(target.id) is { } victim ? [victim] : [];
}

public sealed class BurnHelper : FireHelper
{
    public override float GetDamagePercent(TraitInstance instance) => 0.2f + GetAbilityFloat(0.02f, instance);

    public override float GetTransmissionChance(TraitInstance instance) => 0.1f;
}
