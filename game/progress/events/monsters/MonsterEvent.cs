namespace Vostle;

/// <summary>Some days on which monsters walk the land that are never seen otherwise.</summary>
public sealed class MonsterEvent(string id, IMonsterEventImpl impl, HouseAdDef? house_ad_def, params IReadOnlyList<CharacterPersonality> monsters)
{
    public readonly string id = id;
    public readonly IReadOnlyList<CharacterPersonality> monsters = monsters;
    public readonly IMonsterEventImpl impl = impl;
    public readonly HouseAdDef? house_ad_def = house_ad_def;

    public void Transform(CharacterDef def) => impl.Transform(def);
    public void Untransform(CharacterDef def) => impl.Untransform(def);
    public HouseAdDef? GetHouseAdDef() => house_ad_def;
}
