/*
 * Takes the spread chance, timing, stab count and damage that Arsonist passes to Infect for each
 * victim. Both methods have empty bodies, so a call changes nothing.
 */
namespace Vostle;

/// <summary>Sets monsters on fire, which spreads along their party.</summary>
public static class FireDoTHelpers
{
    public static void Infect(
        WorldCharacter victim, float transmission_chance, float time_between_stabs, int num_periodic_stabs, long dmg_per_stab,
        WorldCharacter? damage_dealer, TraitID trait_id, Action<Damage>? on_stab)
    { }

    public static void TransmitBurn(
        WorldCharacter victim, float transmission_chance, float time_between_stabs, int num_stabs, long dmg_per_stab,
        WorldCharacter? damage_dealer, TraitID trait_id, Action<Damage>? on_stab)
    { }
}
