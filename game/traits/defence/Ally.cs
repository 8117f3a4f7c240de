namespace Vostle;

/// <summary>Lends half of its own resistance to its companions.</summary>
public sealed class Ally : TraitImpl
{
    private const float share_multi = 0.5f;

    public override float GetPhysicalResistance(CharacterInstance interrogator, CharacterInstance? attacker) =>
        Lend(interrogator, attacker, static (holder, attacker) => holder.GetPhysicalResistance(attacker));

    public override float GetMagicalResistance(CharacterInstance interrogator, CharacterInstance? attacker) =>
        Lend(interrogator, attacker, static (holder, attacker) => holder.GetMagicalResistance(attacker));

    /// <summary>Allies don't lend to each other, or they would ask in circles.</summary>
    private float Lend(CharacterInstance interrogator, CharacterInstance? attacker, Func<WorldCharacter, WorldCharacter?, float> get_resistance)
    {
        if (attacker == null || interrogator == character || interrogator.HasTrait(TraitID.ALLY)) return 0;
        if (world.GetWorldCharacter(character.id) is not { } holder) return 0;
        return Math.Max(0, get_resistance(holder, world.GetWorldCharacter(attacker.id)) * share_multi);
    }
}
