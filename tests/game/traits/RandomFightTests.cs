using Engine;
using Vostle;

namespace Tests;

/// <summary>Whoever meets whom with whatever traits: nothing throws, hangs or overflows.</summary>
public sealed class RandomFightTests : FightStage
{
    private const int members = 5;

    private static readonly CharacterDef[] kinds = [.. CharacterDefStore.GetAll().Values.Where(def => !CharacterDataHelpers.IsDummy(def.personality))];
    private static readonly TraitDef[] traits = [.. TraitDefStore.GetAll().Values];

    private static List<CharacterInstance> MakeAny(bool may_be_bosses, long[] levels) => [.. Enumerable.Range(0, members).Select(_ =>
    {
        var kind = Util.Choose(kinds);
        while (kind.is_boss && !may_be_bosses) kind = Util.Choose(kinds);
        var monster = VostleUtil.GetProfile().CreateCharacter(kind, true, Util.Choose(levels), null);
        for (int i = Util.random.Next(6); i > 0; i--)
            monster.traits.Add(new(Util.Choose(traits), Util.random.Next(1, 21)));
        return monster;
    })];

    /// <summary>How many of the fights have ended in time.</summary>
    private int Fight(int seed, int fights, float longest, params long[] levels)
    {
        Util.SetSeed(seed);
        EngineRandom.Source = new SeededRandom(seed);
        int ended = 0;
        for (int i = 0; i < fights && host.Errors.Count == 0; i++)
        {
            var ours = arena.Join(4, MakeAny(false, levels));
            var theirs = arena.Oppose(5, MakeAny(true, levels));
            ours.Move(1);
            if (host.RunUntil(() => ours.is_dead || theirs.is_dead, longest, 1 / 30f)) ended++;
            foreach (var body in World.characters) Assert.InRange(body.instance.hp, 0, body.instance.max_hp);
            ours.Destroy();
            theirs.Destroy();
            arena.chunk.parties.Remove(theirs);
            foreach (var item in World.items.ToList()) World.RemoveWorldItem(item);
            Revivals.Clear();
            host.Run(1, 1 / 30f);
            Assert.Empty(World.characters);
        }
        return ended;
    }

    [Theory]
    [InlineData(1)]
    [InlineData(2)]
    [InlineData(3)]
    public void Anybody_can_meet_anybody(int seed)
    {
        Fight(seed, 150, 15, 1, 60, 2_000, 1_000_000_000_000);
        Assert.InRange(VostleUtil.GetProfile().data.num_characters_killed, 150, 150 * members);
    }

    /// <summary>But for a few who are immune to each other: there the player is told to turn back.</summary>
    [Fact]
    public void Fights_among_equals_come_to_an_end() => Assert.InRange(Fight(1, 100, 400, 60), 95, 100);
}
