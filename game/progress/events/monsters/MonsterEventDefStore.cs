using Engine;

namespace Vostle;

public static class MonsterEventDefStore
{
    private const int priority = 2;

    /// <summary>All monster events. Those of the holidays are called like the holidays.</summary>
    public static readonly IReadOnlyList<MonsterEvent> defs =
    [
        Holiday("valentines",   CharacterPersonality.CUPID),
        Holiday("easter",       CharacterPersonality.EASTER_BUNNY),
        Holiday("independence", CharacterPersonality.BALD_EAGLE),
        Holiday("halloween",    CharacterPersonality.PUMPKIN),
        Holiday("thanksgiving", CharacterPersonality.TURKEY),
        Holiday("christmas",    CharacterPersonality.SNOWMAN),
        new("dummy_daze", new DummyEventImpl(), EventHost.MakeAd("dummy_daze", Templates.Get("dummy_daze_ad"), priority),
            CharacterPersonality.LESSER_DUMMY_RARE, CharacterPersonality.LESSER_DUMMY_EPIC,
            CharacterPersonality.LESSER_DUMMY_LEGENDARY, CharacterPersonality.LESSER_DUMMY_MASTER),
    ];

    private static MonsterEvent Holiday(string id, CharacterPersonality monster) => new(id, new RegularMonsterEventImpl(), null, monster);

    public static MonsterEvent Get(string def_id) =>
        defs.FirstOrDefault(def => def.id == def_id) ?? throw new KeyNotFoundException($"monster event def with id {def_id} not found");
}
