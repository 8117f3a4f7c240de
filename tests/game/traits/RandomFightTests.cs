using Engine;
using Vostle;

namespace Tests;

/// <summary>Whoever meets whom with whatever traits: nothing throws, hangs or overflows.</summary>
public sealed class RandomFightTests : FightStage
{
    private const int fights = 150, members = 5;
    private const float longest = 15;

    private static readonly CharacterDef[] kinds = [.. CharacterDefStore.GetAll().Values.Where(def => !CharacterDataHelpers.IsDummy(def.personality))];
    private static readonly TraitDef[] traits = [.. TraitDefStore.GetAll().Values];

    private static CharacterInstance MakeAny(bool may_be_boss)
    {
        var kind = Util.Choose(kinds);
        while (kind.is_boss && !may_be_boss) kind = Util.Choose(kinds);
        long level = Util.Choose([1L, 60L, 2_000L, 1_000_000_000_000L]);
        var monster = VostleUtil.GetProfile().CreateCharacter(kind, true, level, null);
        for (int i = Util.random.Next(6); i > 0; i--)
            monster.traits.Add(new(Util.Choose(traits), Util.random.Next(1, 21)));
        return monster;
    }

    [Theory]
    [InlineData(1)]
    [InlineData(2)]
    [InlineData(3)]
    public void Any_fight_comes_to_an_end(int seed)
    {
        Util.SetSeed(seed);
        EngineRandom.Source = new SeededRandom(seed);
        for (int i = 0; i < fights && host.Errors.Count == 0; i++)
        {
            var ours = arena.Join(4, Enumerable.Range(0, members).Select(_ => MakeAny(false)).ToList());
            var theirs = arena.Oppose(5, Enumerable.Range(0, members).Select(_ => MakeAny(true)).ToList());
            host.RunUntil(() => ours.is_dead || theirs.is_dead, longest, 1 / 30f);
            foreach (var body in World.characters) Assert.InRange(body.instance.hp, 0, body.instance.max_hp);
            ours.Destroy();
            theirs.Destroy();
            arena.chunk.parties.Remove(theirs);
            foreach (var item in World.items.ToList()) World.RemoveWorldItem(item);
            Revivals.Clear();
            host.Run(1, 1 / 30f);
            Assert.Empty(World.characters);
        }
        Assert.InRange(VostleUtil.GetProfile().data.num_characters_killed, fights, fights * members);
    }
}
