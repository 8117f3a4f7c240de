/*
 * Decides whom the body attacks and whether the enemy is near enough. GetTarget takes overrides
 * first, then the enemy in the next tile if there is no enemy party, and otherwise the living
 * party member with the highest aggro. An empty list means that nobody can be attacked.
 */
using Engine;

namespace Vostle;

public partial class WorldCharacter
{
    /// <summary>
    /// Aggro of the front member before its traits change it; the others start at 1.
    /// </summary>
    private const float front_aggro = 1.1f;

    private int TileIdx => world.GetNearestTileIdx(Owner.Position);

    public WorldCharacter? GetEnemyInNextTile()
    {
        int tile = TileIdx + actual_direction;
        foreach (var other in world.characters)
            if (other.Exists() && !other.has_died && other.IsEnemyOf(this) && other.TileIdx == tile) return other;
        return null;
    }

    public List<WorldCharacter> GetTarget(WorldParty? enemy_party)
    {
        var overrides = GetTargetOverrides(enemy_party);
        if (overrides.Count > 0) return overrides;
        if (enemy_party == null) return GetEnemyInNextTile() is { } next ? [next] : [];

        WorldCharacter? best = null;
        float best_aggro = 0;
        for (int i = 0; i < enemy_party.members.Count; i++)
        {
            var enemy = enemy_party.members[i];
            if (enemy.has_died || !enemy.IsEnemyOf(this)) continue;
            float aggro = enemy.ApplyTraitAggroFilter(i == 0 ? front_aggro : 1);
            // Only a higher aggro replaces the best, so on a tie the member nearer the front
            // stays.
            if (best == null || aggro > best_aggro) (best, best_aggro) = (enemy, aggro);
        }
        return best == null ? [] : [best];
    }

    /// <summary>Targets that an effect or a trait wants instead of the usual one.</summary>
    public List<WorldCharacter> GetTargetOverrides(WorldParty? enemy_party)
    {
        var forced = GetStatusEffectTarget(enemy_party);
        // A target forced by a status effect shuts out the wishes of traits.
        if (forced.Count > 0) return forced;
        List<WorldCharacter>? wanted = null;
        foreach (var trait in trait_impls)
            foreach (var target in trait.GetTargets(enemy_party?.instance) ?? [])
                if (world.GetWorldCharacter(target.id) is { } body && body.IsAlive()) (wanted ??= []).Add(body);
        return wanted ?? [];
    }

    /// <summary>Whether the leader of the other party stands in the next tile.</summary>
    public bool IsInRange(WorldParty? other_party)
    {
        if (other_party?.GetLeader() is not { } target) return false;
        var own = party == null ? this : party.GetLeader();
        // Leaders are compared, so a whole party comes into range together: facing right, 4
        // reaches 5.
        return own != null && own.TileIdx == target.TileIdx - actual_direction;
    }

    /// <summary>Chooses its targets anew, when it fights.</summary>
    public void Retarget() => (state_machine.current_state as AttackState)?.Retarget();
}
