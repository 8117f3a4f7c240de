/*
 * Turns a map's index and a monster's definition into a level and a factor for its health.
 * GetDifficulty picks the rule by world; each rule reads its curves from that world's own store of
 * maps. CreateMember takes the level when it creates a monster and applies the factor afterwards.
 */
namespace Vostle;

/// <summary>How strong this map's enemies are.</summary>
public partial class WorldChunk
{
    // Each boss of the first dimension is followed by a stronger one; the last value holds for all further ones.
    private static readonly double[] first_boss_hp = [1, 4, 6, 10];

    public Difficulty GetDifficulty(CharacterDef character_def) => idx.world_id switch
    {
        WorldID.TOWER => GetTowerDifficulty(character_def),
        _ when WorldDataHelpers.IsAether(idx.world_id) => GetAetherDifficulty(character_def),
        _ => GetRegularDifficulty(character_def),
    };

    public Difficulty GetRegularDifficulty(CharacterDef character_def)
    {
        var map = world.GetSegmentDefStore(WorldID.REGULAR)!;
        double hp = DifficultyCurves.RegularHP(idx, map);
        // Reads the level of a map further along the same dimension, so At(5) means five maps
        // ahead, not five levels more.
        long At(int further) => DifficultyCurves.Regular(new(idx.depth_idx, idx.distance_idx + further, WorldID.REGULAR), map);

        if (character_def.is_boss && idx.depth_idx > 0) return new() { level = At(20), hp_multi = hp * 20 };
        if (character_def.is_boss)
        {
            // With no boss before it, a boss gets the level five maps ahead and its health times
            // 1; with one before it, ten maps ahead and times 4. From the third prior boss on, the
            // factor stays at 10 while the level keeps moving ahead.
            int prior = map.GetNumBossesPriorToIdx(new(0, idx.distance_idx, idx.world_id));
            return new() { level = At(5 * prior + 5), hp_multi = hp * first_boss_hp[Math.Min(prior, first_boss_hp.Length - 1)] };
        }
        // Bosses have returned by now, so this holds for the other monsters of an outpost.
        if (def.is_outpost) return new() { level = At(5), hp_multi = hp };
        long level = DifficultyCurves.Regular(idx, map);
        // Here 5 is added to the level itself, and the sum stops at the largest value instead of
        // wrapping round.
        return new() { level = character_def.rarity == CharacterRarity.COMMON ? level : Util.AddSaturated(level, 5), hp_multi = hp * 0.5 };
    }

    public Difficulty GetTowerDifficulty(CharacterDef character_def)
    {
        var map = world.GetSegmentDefStore(WorldID.TOWER)!;
        return WithPower(character_def, DifficultyCurves.Tower(idx, map), DifficultyCurves.TowerHP(idx, map));
    }

    public Difficulty GetAetherDifficulty(CharacterDef character_def)
    {
        var map = world.GetSegmentDefStore(idx.world_id)!;
        return WithPower(character_def, DifficultyCurves.Aether(idx, map), DifficultyCurves.AetherHP(idx, map));
    }

    /// <summary>The rarer kinds are strong by themselves: common ones come at five times the level.</summary>
    private static Difficulty WithPower(CharacterDef character_def, long level, double hp) => new()
    {
        level = Util.MultiplySaturated(level, 5 / CharacterDataHelpers.ToPowerMulti(character_def.rarity)),
        hp_multi = character_def.is_boss ? hp * 40 : hp,
    };
}
