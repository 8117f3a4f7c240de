/*
 * Sets two random parties of five against each other in a headless host and counts the fights that
 * end in time. Run seeds the randomness and calls Fight once per fight; Fight builds the parties,
 * lets the host run until one side is dead or time is up, looks for faults and empties the arena.
 * One host and one arena serve all fights of an instance, so whatever a fight left behind would
 * carry over into the next.
 */
using Engine;
using Vostle;

namespace Tests;

/// <summary>Whoever meets whom with whatever traits. The suite fights some hundreds of times, the bench as often as one likes.</summary>
public sealed class RandomFights : IDisposable
{
    private const int members = 5, most_traits = 5;

    private static readonly CharacterDef[] kinds = [.. CharacterDefStore.GetAll().Values.Where(def => !CharacterDataHelpers.IsDummy(def.personality))];
    private static readonly TraitDef[] traits = [.. TraitDefStore.GetAll().Values];

    private readonly Host host = Host.Headless();
    private readonly Arena arena = new();

    /// <summary>How many of the fights have ended in time. A fault throws.</summary>
    public int Run(int seed, int fights, float longest, params long[] levels)
    {
        // The fights draw one after another from the two seeded sources, so to see fight 7 again,
        // run the same seed from fight 0.
        Util.SetSeed(seed);
        EngineRandom.Source = new SeededRandom(seed);
        return Enumerable.Range(0, fights).Count(fight =>
        {
            bool has_ended = Fight(longest, levels, out string? fault);
            return fault == null ? has_ended : throw new InvalidOperationException($"Fight {fight} of seed {seed}: {fault}");
        });
    }

    private bool Fight(float longest, long[] levels, out string? fault)
    {
        var ours = arena.Join(4, MakeAny(false, levels));
        var theirs = arena.Oppose(5, MakeAny(true, levels));
        ours.Move(1);
        bool has_ended = host.RunUntil(() => ours.is_dead || theirs.is_dead, longest, 1 / 30f);
        // Has to come before the parties are destroyed, since it walks the bodies still in the
        // world.
        fault = FindFault();

        ours.Destroy();
        theirs.Destroy();
        arena.chunk.parties.Remove(theirs);
        // Removing changes the collection, so the loop walks a copy.
        foreach (var item in arena.world.items.ToList()) arena.world.RemoveWorldItem(item);
        arena.res_tracker.Clear();
        host.Run(1, 1 / 30f);
        // A boss takes his time to fall.
        if (!host.RunUntil(() => arena.world.characters.Count == 0, 1, 1 / 30f)) fault ??= "somebody has stayed behind";
        return has_ended;
    }

    private static List<CharacterInstance> MakeAny(bool may_be_bosses, long[] levels) => [.. Enumerable.Range(0, members).Select(_ =>
    {
        // Only their party may hold bosses; for ours the draw is repeated until the kind is none.
        var kind = Util.Choose(kinds);
        while (kind.is_boss && !may_be_bosses) kind = Util.Choose(kinds);
        var monster = VostleUtil.GetProfile().CreateCharacter(kind, true, Util.Choose(levels), null);
        // The upper bounds are exclusive: 0 to 5 traits at levels 1 to 20, and the same trait may
        // be drawn twice.
        for (int i = Util.random.Next(most_traits + 1); i > 0; i--) monster.traits.Add(new(Util.Choose(traits), Util.random.Next(1, 21)));
        return monster;
    })];

    private string? FindFault()
    {
        if (host.Errors.Count > 0) return host.Errors[0];
        foreach (var body in arena.world.characters)
        {
            if (body.instance.hp < 0 || body.instance.hp > body.instance.max_hp) return $"{body.instance.def.personality} has {body.instance.hp} of {body.instance.max_hp} HP";
            // Catches NaN as well as infinity, which a comparison with a limit could let pass.
            if (body.damage_history.Exists(entry => !float.IsFinite(entry.damage.GetTotal()))) return $"{body.instance.def.personality} strikes without measure";
        }
        return null;
    }

    public void Dispose() => host.Dispose();
}
