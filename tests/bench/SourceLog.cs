using Vostle;

namespace Bench;

/// <summary>Where gold, gems and rare monsters came from and went: what a source should bring by the rules must be found here.</summary>
internal sealed class SourceLog
{
    private readonly SortedDictionary<string, long> sums = new(StringComparer.Ordinal);

    public SourceLog(VostleProfileModel profile)
    {
        profile.on_change_gold += (delta, _, source) => Add("gold", source, delta);
        profile.on_change_gems += (delta, _, source) => Add("gems", source, delta);
        profile.on_change_tickets += (delta, _, source) => Add("tickets", source, delta);
        profile.on_add_character_to_inventory += (monster, source) =>
        {
            if (monster.def.rarity >= CharacterRarity.EPIC) Add(monster.IsDummy() ? $"{monster.def.rarity} dummy" : $"{monster.def.rarity}", source, 1);
        };
    }

    private void Add(string kind, Enum source, long amount)
    {
        string line = $"{kind},{source}";
        sums[line] = sums.GetValueOrDefault(line) + amount;
    }

    public void Save(string file) => File.WriteAllLines(file, ["kind,source,amount", .. sums.Select(static sum => $"{sum.Key},{sum.Value}")]);
}
