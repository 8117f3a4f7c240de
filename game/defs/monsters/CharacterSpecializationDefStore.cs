namespace Vostle;

public static class CharacterSpecializationDefStore
{
    private static readonly OrderedDictionary<CharacterSpecialization, CharacterSpecializationDef> defs =
        new(CharacterSpecializationDefRows.Create().Select(def => KeyValuePair.Create(def.id, def)));

    public static CharacterSpecializationDef Get(CharacterSpecialization id) => defs[id];
    public static IReadOnlyDictionary<CharacterSpecialization, CharacterSpecializationDef> GetAll() => defs;
}
