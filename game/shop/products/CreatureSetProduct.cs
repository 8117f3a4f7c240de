namespace Vostle;

/// <summary>Monsters and gems.</summary>
public class CreatureSetProduct(string id, string category, IReadOnlyList<CharacterPersonality> characters, int gems, int level) : BaseProduct(id, category)
{
    public readonly IReadOnlyList<CharacterPersonality> characters = characters;
    public readonly int gems = gems;
    public readonly int level = level;

    public IReadOnlyList<CharacterPersonality> GetCharacters() => characters;

    public int GetBonusGems() => gems;

    public override void Fulfill()
    {
        GiveMonsters(characters, level);
        GiveGems(gems);
    }
}

/// <summary>A starter pack, the "new buyer's promotion": for three days, once in a life.</summary>
public sealed class NBPProduct(string id, string category, IReadOnlyList<CharacterPersonality> characters, int gems, int level)
    : CreatureSetProduct(id, category, characters, gems, level)
{
    public override bool IsAvailable()
    {
        var left = inventory_resolver.GetTimeUntilExpires(VostleProductID.new_buyer_promo);
        return left > TimeSpan.Zero && left < TimeSpan.MaxValue && base.IsAvailable();
    }
}

/// <summary>Monsters, gems, and from then on a second tower key every day.</summary>
public sealed class TowerBundleProduct(string id, string category, IReadOnlyList<CharacterPersonality> characters, int gems)
    : CreatureSetProduct(id, category, characters, gems, level: 1)
{
    public override bool IsAvailable() => base.IsAvailable() && Profile.HasUnlockedTower();

    public override void Fulfill()
    {
        Profile.data.has_tower_boost = true;
        Profile.ReplenishTowerKeys();
        base.Fulfill();
    }
}
