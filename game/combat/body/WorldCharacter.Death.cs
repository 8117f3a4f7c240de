/*
 * Ends a monster's life and hands out what it leaves behind. PrettyDie marks the death, stops the
 * body, throws it back tumbling, takes it out of its party, and has the world remove it when the
 * tumble is over. SpawnDrops is a separate call: it gathers gold from RollGold, items and perhaps
 * the monster itself, then lays them out in a row. The drop flags are read at that moment, so they
 * must be set before it.
 */
using System.Numerics;
using Engine;

namespace Vostle;

public partial class WorldCharacter
{
    /// <summary>In seconds.</summary>
    private const float tumble_time = 0.5f;
    private const float gold_chance = 0.75f;
    /// <summary>In the world's units.</summary>
    private const float drop_height = 0.325f, drop_spacing = 0.1875f;

    public bool gold_drop_enabled = true;
    public bool item_drop_enabled = true;
    public bool self_drop_enabled = true;
    public bool self_drop_forced;

    public void PrettyDie(WorldCharacter? killer)
    {
        if (has_died) return;
        // Set before anything is raised, so that a listener that brings death again gets no second
        // one.
        has_died = true;
        instance.hp = 0;
        on_die.Raise();
        if (allegiance == CharacterAllegiance.PLAYER) audio_player?.Play(faint_clip);
        // Kept because the monster leaves its party below, while on_kill still has to name it.
        var og_party = party;

        // Must come before the throw, as it kills the body's tweens and sets it back on its tile.
        locomotion.StopMoving(true);
        // The throw goes against the way it faces: facing 1, its sideways part lies between -3 and
        // -1.
        Get<Arc>()?.Launch(new(EngineRandom.Range(1f, 3f) * -actual_direction, 3));
        Tumble();
        if (hp_bar_go != null) hp_bar_go.Active = false;
        rarity_fx.Owner.Active = ground.Active = false;
        party?.RemoveMember(this);
        Tweens.Later(tumble_time, () =>
        {
            // Half a second later the body or the whole world may be gone.
            if (this.Exists() && world.Exists()) world.RemoveWorldCharacter(this);
        }).Real();
        killer.OrNone()?.on_kill.Raise(this, og_party);
    }

    /// <summary>The fall of a boss: a large word, and the ground trembles.</summary>
    public void Fall()
    {
        Moments.Show("Victory!", Tone.Bright, "victory_clip");
        Tweens.Later(tumble_time / 2, () => Moments.Shake(world, boss_tremor)).Real().Bind(world.Owner);
    }

    public void SpawnDrops(WorldParty killers_party)
    {
        var profile = VostleUtil.GetProfile();
        // Drops are collected as actions, since the place of each depends on its number in the
        // list.
        var drops = new List<Action<Vector2>>();
        int gold = RollGold(killers_party);
        if (gold >= 1) drops.Add(where => world.SpawnWorldGold(gold, where));
        if (item_drop_enabled)
            foreach (var type in instance.GetItemDrop()) drops.Add(where => world.SpawnWorldItem(new ItemInstance(type), where));
        // A forced drop skips all other conditions. Otherwise the capture roll comes last, so it
        // is made only if the monster can and may drop itself; without a syncer there is no
        // capture.
        if (self_drop_forced || instance.CanDropSelf() && self_drop_enabled && spawn_box_syncer?.RollForCapture(instance.def.rarity) == true)
        {
            // Raising the profile's counter gives the captive an id of its own.
            var captive = new CharacterInstance(instance) { id = ++profile.data.last_created_character_id };
            captive.hp = captive.max_hp;
            captive.Debase();
            // What the captive dealt at its old level says nothing about the new one.
            (captive.last_dps, captive.last_hps) = (0, 0);
            drops.Add(where => world.SpawnWorldItem(captive, where));
        }

        float x = character_renderer.Owner.WorldPosition.X, y = world.Owner.WorldPosition.Y + drop_height * Owner.WorldScale.X;
        for (int i = 0; i < drops.Count; i++)
        {
            // Drops lie to the right and to the left in turn, ever further out.
            int step = (i + 1) / 2 * (i % 2 == 0 ? -1 : 1);
            // The steps run 0, 1, -1, 2, -2, so the second drop lies 0.1875 to the right and the
            // third as far to the left.
            drops[i](new(x + drop_spacing * step, y));
        }
    }

    /// <summary>The gold of this kill, as much as on the same map of the regular world. Each bonus is rounded down.</summary>
    private int RollGold(WorldParty killers_party)
    {
        float chance = instance.def.tribe == CharacterTribe.NONE ? 1 : gold_chance;
        // The draw comes first, so it is made even when gold is switched off or there is no chunk.
        // A monster without a tribe can't fail it.
        if (random.NextDouble() >= chance || !gold_drop_enabled || world.GetCurrentChunk() is not { } chunk) return 0;
        int gold = instance.GetGoldDrop(world.GetSegmentDefStore(WorldID.REGULAR)!.GetAbsoluteIdx(chunk.idx));
        gold = killers_party.ApplyTraitGoldFilter(gold);
        // Every cast drops the fraction before the next bonus: 7 gold with 1.5 gives 10, and
        // another 1.5 gives 15, not 15.75.
        gold = (int)((play_scene?.ad_boost_system?.GetGoldBoost() ?? 1) * gold);
        gold = (int)((gold_events?.GetCurrentGoldEventMultiplier() ?? 1) * gold);
        return (int)(GoldBoosterHelpers.GetBoost(VostleUtil.GetProfile().data.gold_booster_level) * gold);
    }

    public bool CanResurrect()
    {
        // A single trait can forbid it; without traits it is allowed.
        foreach (var trait in trait_impls)
            if (!trait.GetCanResurrect()) return false;
        return true;
    }
}
