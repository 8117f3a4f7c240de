using Engine;

namespace Vostle;

/// <summary>Sets monsters on fire, which spreads along their party.</summary>
public static class FireDoTHelpers
{
    private const int most_stabs_of_spread_fire = 3;

    /// <summary>Sets the victim on fire: it burns at once, and then as often as told.</summary>
    public static void Infect(
        WorldCharacter victim, float transmission_chance, float time_between_stabs, int num_periodic_stabs, long dmg_per_stab,
        WorldCharacter? damage_dealer, TraitID trait_id, Action<Damage>? on_stab)
    {
        if (num_periodic_stabs == 0) return;
        void Spread(Damage stab)
        {
            on_stab?.Invoke(stab);
            int num_stabs = Math.Min(most_stabs_of_spread_fire, num_periodic_stabs);
            TransmitBurn(victim, transmission_chance, time_between_stabs, num_stabs, dmg_per_stab, damage_dealer, trait_id, on_stab);
        }
        var fire = DoTEffect.Create(
            dmg_per_stab, time_between_stabs, num_periodic_stabs + 1, true, DamageElement.FIRE, damage_dealer, Spread, trait_id, null);
        victim.AddEffect(fire, damage_dealer);
    }

    /// <summary>May set those on fire who stand beside the victim.</summary>
    public static void TransmitBurn(
        WorldCharacter victim, float transmission_chance, float time_between_stabs, int num_stabs, long dmg_per_stab,
        WorldCharacter? damage_dealer, TraitID trait_id, Action<Damage>? on_stab)
    {
        if (!victim.Exists() || victim.party is not { } party) return;
        // Not its place in the train, where also the fallen who will return are counted.
        var mates = party.GetViewMembers();
        int place = mates.IndexOf(victim);
        if (place < 0) return;
        var neighbours = new List<WorldCharacter>();
        if (place > 0) neighbours.Add(mates[place - 1]);
        if (place < mates.Count - 1) neighbours.Add(mates[place + 1]);
        Util.Shuffle(neighbours);
        foreach (var neighbour in neighbours)
            if (EngineRandom.Value <= transmission_chance)
                Infect(neighbour, transmission_chance, time_between_stabs, num_stabs, dmg_per_stab, damage_dealer, trait_id, on_stab);
    }
}
