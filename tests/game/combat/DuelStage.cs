using Engine;
using Vostle;

namespace Tests;

/// <summary>Two parties that stand still out of reach, so that only what a test does happens. They have no traits but those it gives.</summary>
public abstract class DuelStage : FightStage
{
    protected WorldParty ours = null!, theirs = null!;

    protected WorldCharacter Us => ours.members[0];

    protected WorldCharacter Them => theirs.members[0];

    protected void Meet(int our_count = 1, int their_count = 1, long hp = 1_000_000, CharacterPersonality foes = kind) =>
        Meet(Make(our_count, kind, hp), Make(their_count, foes, hp));

    protected void Meet(IEnumerable<CharacterInstance> us, IEnumerable<CharacterInstance> them)
    {
        (ours, theirs) = (arena.Join(6, us), arena.Oppose(14, them));
        Appear();
        foreach (var body in ours.members.Concat(theirs.members))
        {
            body.trait_impls.Clear();
            (body.instance.str, body.instance.@int) = (0, 0);
        }
        Rolls(0.9);
    }

    /// <summary>What the dice of attack, miss, avoidance and loot show; the last one stays.</summary>
    internal static SteeredRandom Rolls(params double[] draws)
    {
        var rolls = new SteeredRandom(draws);
        CryptoRandom.StandIn = rolls;
        return rolls;
    }

    /// <summary>What the dice of traits show.</summary>
    protected static void Luck(params double[] draws) => EngineRandom.Source = new SteeredRandom(draws);

    /// <summary>Every firing of a trait from now on.</summary>
    protected static List<TraitID> Procs()
    {
        var procs = new List<TraitID>();
        Hub.Subscribe<TraitProcMessage>(message => procs.Add(message.trait_id));
        return procs;
    }

    protected T Give<T>(WorldCharacter body, TraitID trait, int level = 1) where T : TraitImpl
    {
        var impl = (T)World.trait_factory.CreateTrait(new TraitInstance(TraitDefStore.Get(trait), level), body.instance, World)!;
        body.trait_impls.Add(impl);
        return impl;
    }

    protected void Give(WorldCharacter body, TraitID trait, int level = 1) => Give<TraitImpl>(body, trait, level);

    internal Probe Watch(WorldCharacter body)
    {
        var probe = new Probe();
        probe.Init(new TraitInstance(TraitDefStore.Get(TraitID.STEELY), 1), body.instance, World);
        body.trait_impls.Add(probe);
        return probe;
    }

    protected static Damage Hit(float amount, DamageType type = DamageType.PHYSICAL, DamageElement element = DamageElement.NONE, float anti_resistance = 0) =>
        new(amount, type, element) { anti_resistance = anti_resistance };

    protected static Damage Sure(float amount) => new(amount, DamageType.NONE, DamageElement.NONE) { is_unavoidable = true };

    /// <summary>What it suffers from, by name.</summary>
    protected static string Troubles(WorldCharacter body) => string.Join(' ', body.active_effects.Select(static effect => effect.GetType().Name.Replace("Effect", "")));

    /// <summary>What it costs the monster to be struck once.</summary>
    protected static long Loss(WorldCharacter body, Action act)
    {
        long hp = body.instance.hp;
        act();
        return hp - body.instance.hp;
    }
}
