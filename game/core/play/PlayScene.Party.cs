using System.Numerics;
using Engine;

namespace Vostle;

/// <summary>The player's party comes, goes and changes.</summary>
public partial class PlayScene
{
    /// <summary>At home, in the world's own coordinates.</summary>
    public static readonly Vector2 spawn_location = new(2.96f, 0.5f);

    /// <summary>After a despawn still the old one, until the next spawn.</summary>
    public WorldParty? player_party;
    /// <summary>A spawn or a despawn runs.</summary>
    public bool is_spawning;
    /// <summary>The party is on its way home.</summary>
    public bool is_respawning;
    public bool is_changing;

    public WorldParty? GetPlayerParty() => player_party;

    public void SpawnPlayerParty(PartyInstance party_instance, Vector2 spawn_loc, bool is_moving) { }

    public void DespawnPlayerParty(Action? on_complete) { }

    public void ChangePlayerParty(int i, Action<WorldParty>? after_despawn, Action? after_respawn) { }

    public bool IsChangingPlayerParty() => is_changing;

    public void DespawnAndRespawnAtHome() { }

    public void FullyHealAllParties() { }
}
