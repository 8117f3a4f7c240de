namespace Vostle;

/// <summary>A player's thief finds some of the gold that a monster is worth.</summary>
public sealed class Thief : TraitImpl
{
    private const int max_steals_per_enemy = 100;

    private readonly Dictionary<long, int> victims = [];

    public override void OnAttack(List<CharacterInstance> targets, Damage damage, bool is_critical, WorldCharacter.TakeDamageResponse? take_dmg_res)
    {
        var helper = GetHelper<ThiefHelper>();
        if (take_dmg_res is not { did_avoid: false } || Body?.allegiance != CharacterAllegiance.PLAYER || !Roll(helper.GetStealChance(instance))) return;
        if (targets.Count == 0 || world.GetWorldCharacter(targets[0].id)?.allegiance != CharacterAllegiance.MONSTER) return;
        NoteProc();
        var victim = targets[0];
        int steals = victims.GetValueOrDefault(victim.id);
        if (steals >= max_steals_per_enemy || world.GetCurrentChunk() is not { } chunk) return;
        victims[victim.id] = steals + 1;
        // Worth what the place is worth in the regular world, whichever world this is.
        int worth = victim.GetGoldDrop(world.GetSegmentDefStore(WorldID.REGULAR)!.GetAbsoluteIdx(chunk.idx));
        VostleUtil.GetProfile().AddGold((long)MathF.Ceiling(worth * helper.GetStealRatio(instance)), SourcesAndSinks.NONE);
    }
}
