/*
 * Tries to kill up to two members of a newly met party outright, and may poison the party on each
 * landed hit. OnAttack finds the party through the first target, runs RunInstakill only if that
 * party differs from the last one, then runs RunPoison. The two steps roll separately and share
 * one list of members.
 */
namespace Vostle;

/// <summary>May fell two of a party as soon as it meets them, and poisons the rest.</summary>
public sealed class Purge : TraitImpl
{
    private const int most_kills = 2;

    /// <summary>
    /// Only the latest party is remembered: meeting A, then B, then A again gives three kill
    /// attempts.
    /// </summary>
    private PartyInstance? last_target;

    public override void OnAttack(List<CharacterInstance> targets, Damage damage, bool is_critical, WorldCharacter.TakeDamageResponse? take_dmg_res)
    {
        if (take_dmg_res is not { did_avoid: false } || Body is not { } wc) return;
        // Needs at least one target. The rest of the party is reached through the first, so
        // members who weren't hit are affected too.
        if (world.GetWorldCharacter(targets[0].id)?.party is not { } enemies) return;
        List<WorldCharacter> enemy_wcs = [.. enemies.GetViewMembers()];
        if (enemies.instance != last_target)
        {
            // Set before the roll, so a failed attempt isn't repeated on the next hit against the
            // same party.
            last_target = enemies.instance;
            RunInstakill(wc, enemy_wcs);
        }
        RunPoison(wc, damage, enemy_wcs);
    }

    private void RunInstakill(WorldCharacter wc, List<WorldCharacter> enemy_wcs)
    {
        // Gives up if even one member shares the owner's allegiance, so the owner's own side is
        // never felled.
        if (!Roll(GetHelper<PurgeHelper>().GetInstaKillChance(instance)) || enemy_wcs.Exists(enemy => enemy.allegiance == wc.allegiance)) return;
        var candidates = enemy_wcs.FindAll(enemy => enemy.IsAlive() && !enemy.IsBoss());
        if (candidates.Count == 0) return;
        // FindAll made a new list, so shuffling it leaves the order of enemy_wcs alone.
        Util.Shuffle(candidates);
        // Take gives fewer when there are fewer: a single candidate means one kill.
        foreach (var enemy in candidates.Take(most_kills)) enemy.PrettyDie(wc);
        NoteProc();
    }

    private void RunPoison(WorldCharacter wc, Damage damage, List<WorldCharacter> enemy_wcs)
    {
        var helper = GetHelper<PurgeHelper>();
        if (!Roll(helper.GetPoisonChance(instance))) return;
        NoteProc();
        foreach (var enemy in enemy_wcs) enemy.AddEffect(helper.MakePoison(instance, damage, wc), wc);
    }
}

public sealed class PurgeHelper : PoisonHelper
{
    public float GetInstaKillChance(TraitInstance instance) => 0.33f;

    public float GetPoisonChance(TraitInstance instance) => GetChance(instance);

    /// <summary>
    /// Half of PoisonHelper's duration with the same 4 stabs, so they come 0.5 apart.
    /// </summary>
    public override float GetDuration(TraitInstance instance) => 2;

    public override Dictionary<string, object> GetDescriptionParams(TraitInstance instance, CharacterInstance subject) => new()
    {
        ["duration"] = GetDuration(instance).ToString(),
        ["instakill_chance"] = TraitDescriptionFormat.Percent(GetInstaKillChance(instance)),
        ["chance"] = TraitDescriptionFormat.Percent(GetPoisonChance(instance)),
        ["total_damage_percent"] = TraitDescriptionFormat.Percent(GetNumStabs(instance) * GetDamagePercent(instance)),
    };
}
