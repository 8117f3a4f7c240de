/*
 * Narrows the splash of Splasher to a random group of enemies and raises health. Choose decides
 * who is hit, and Splasher then damages those.
 */
using Engine;

namespace Vostle;

/// <summary>Sometimes jumps at several enemies. Its whole party has more health.</summary>
public sealed class MBF : Splasher
{
    private const int fewest_victims = 2;

    protected override IEnumerable<WorldCharacter> Choose(List<WorldCharacter> enemies)
    {
        // A lone enemy is still hit; the minimum of two holds just where there are that many.
        int count = enemies.Count < fewest_victims ? enemies.Count : EngineRandom.Range(fewest_victims, enemies.Count + 1);
        // Reorders the given list itself. It must come before Take, or the front of the party
        // would be hit each time.
        Util.Shuffle(enemies);
        return enemies.Take(count);
    }

    public override float GetHPBoost(CharacterInstance subject) => 1 + GetHelper<MBFHelper>().GetHPBoost(instance);
}

public sealed class MBFHelper : SplashHelper
{
    public override float GetDamageMulti(TraitInstance instance) => 3;

    public float GetHPBoost(TraitInstance instance) => 0.15f;

    public override Dictionary<string, object> GetDescriptionParams(TraitInstance instance, CharacterInstance subject) => new()
    {
        ["chance"] = TraitDescriptionFormat.Percent(GetChance(instance)),
        ["damage_percent"] = TraitDescriptionFormat.Percent(GetDamageMulti(instance)),
        ["hp_boost"] = TraitDescriptionFormat.Percent(GetHPBoost(instance)),
    };
}
