/*
 * Gives derived tests an arena of their own, monsters stripped of traits, and the wait that lets
 * bodies appear. A test makes its instances first, hands them to the arena, and calls Appear
 * before it counts on the bodies being there.
 */
using Vostle;

namespace Tests;

/// <summary>One map and its bodies, without the rest of the game. Nobody has traits unless a test gives some.</summary>
public abstract class FightStage : HostFixture
{
    protected const CharacterPersonality kind = CharacterPersonality.WARRIOR;

    protected readonly Arena arena;

    protected World World => arena.world;

    protected ResurrectionTracker Revivals => arena.res_tracker;

    protected FightStage() => arena = new();

    protected static CharacterInstance Make(CharacterPersonality kind, long hp = 0, double speed = 1, params TraitID[] traits)
    {
        var monster = Arena.Make(kind);
        monster.traits.Clear();
        monster.traits.AddRange(traits.Select(trait => new TraitInstance(TraitDefStore.Get(trait), 1)));
        monster.atk_spd = (decimal)speed;
        // With hp at 0 the monster keeps the health Arena.Make gave it; otherwise current and
        // maximum health start equal.
        if (hp > 0) monster.hp = monster.max_hp = hp;
        return monster;
    }

    protected static CharacterInstance[] Make(int count, CharacterPersonality kind, long hp = 0, double speed = 1) =>
        [.. Enumerable.Range(0, count).Select(_ => Make(kind, hp, speed))];

    protected int TileOf(WorldCharacter body) => World.GetNearestTileIdx(body.Owner.Position);

    /// <summary>Until everybody has appeared.</summary>
    protected void Appear() => host.Run(0.6f);
}
