using System.Reflection;
using Engine;
using Vostle;

namespace Tests;

/// <summary>
/// Keeps the books of a player who does everything at home in any order: nothing is ever lost or made twice.
/// What a building adds stands in a partial file of its own: every method with <see cref="DeedAttribute"/> takes part, and returns
/// a <see cref="Bill"/> of what it should have given and taken.
/// </summary>
public sealed partial class HomeBaseBooksTests : Road
{
    private const int num_deeds = 1500;

    private SeededRandom random = null!;
    private Bill rewarded = Bill.Nothing;

    private static VostleProfileData Data => Profile.data;

    [Theory]
    [InlineData(1)]
    [InlineData(2)]
    [InlineData(3)]
    public void Nothing_is_lost_or_made_twice(int seed)
    {
        random = new(seed);
        Begin();
        var deeds = GetType().GetMethods(BindingFlags.NonPublic | BindingFlags.Instance)
            .Where(static method => method.IsDefined(typeof(DeedAttribute))).OrderBy(static method => method.Name, StringComparer.Ordinal).ToList();
        var done = new HashSet<string>();
        for (int i = 0; i < num_deeds; i++)
        {
            var (deed, before) = (Util.Choose(deeds, random), Books.Read());
            rewarded = Bill.Nothing;
            var bill = deed.CreateDelegate<Func<Bill>>(this)();
            host.Run(0.1f, 1 / 30f);
            var after = Books.Read();
            Assert.Equal($"{i} {deed.Name}: {before.With(bill + rewarded)}", $"{i} {deed.Name}: {after}");
            if ($"{after}" != $"{before}") done.Add(deed.Name);
        }
        // A deed that never does anything proves nothing.
        Assert.Equal(deeds.Where(static deed => !deed.GetCustomAttribute<DeedAttribute>()!.is_free).Select(static deed => deed.Name).Except(done), []);
    }

    /// <summary>Standing at home, so that nobody brings anything from the road.</summary>
    private void Begin()
    {
        foreach (var building in BuildingHelpers.building_ids) Build(building);
        PlayAtHome();
        Scene.offline_progress.Enabled = false;
        HearOfRewards();
        Data.mono_furthest_map_reached_idx = new(1, 0, WorldID.REGULAR);
        Profile.AddGold(20_000_000, SourcesAndSinks.CODE);
        Profile.AddGems(2_000, SourcesAndSinks.CODE);
    }

    /// <summary>At midnight the day's quests pay what nobody has fetched. Anew after each start.</summary>
    private void HearOfRewards()
    {
        Profile.on_change_gold += (amount, _, source) => rewarded += source == SourcesAndSinks.ACHIEVEMENT ? new Bill(amount) : Bill.Nothing;
        Profile.on_change_gems += (amount, _, source) => rewarded += source == SourcesAndSinks.ACHIEVEMENT ? new Bill(0, amount) : Bill.Nothing;
    }

    private CharacterInstance? Anybody(Func<CharacterInstance, bool> test)
    {
        var found = Data.character_inventory.Where(test).ToList();
        return found.Count == 0 ? null : Util.Choose(found, random);
    }
}

/// <summary>Takes part in <see cref="HomeBaseBooksTests"/>. Free: it never gives or takes anything.</summary>
[AttributeUsage(AttributeTargets.Method)]
internal sealed class DeedAttribute(bool is_free = false) : Attribute
{
    public readonly bool is_free = is_free;
}

/// <summary>What a deed gives, and takes where the number is negative; monsters by their numbers, things by their kinds.</summary>
internal sealed record Bill(long Gold = 0, long Gems = 0)
{
    public static readonly Bill Nothing = new();

    public IReadOnlyList<long> Got { get; init; } = [];
    public IReadOnlyList<long> Given { get; init; } = [];
    public IReadOnlyList<ItemType> Found { get; init; } = [];
    public IReadOnlyList<ItemType> Spent { get; init; } = [];

    /// <summary>With a sum of money.</summary>
    public static Bill operator +(Bill bill, Bill money) => bill with { Gold = bill.Gold + money.Gold, Gems = bill.Gems + money.Gems };
}

/// <summary>Everything the player owns, wherever it is.</summary>
internal sealed record Books(long Gold, long Gems, IReadOnlyList<long> Monsters, IReadOnlyList<ItemType> Items)
{
    public static Books Read()
    {
        var data = VostleUtil.GetProfile().data;
        IEnumerable<CharacterInstance> monsters = [.. data.character_inventory, .. data.character_vault, .. data.reroll_inventory];
        if (data.fusion_fodder is { } fodder) monsters = monsters.Append(fodder);
        return new(data.gold, data.gems, [.. monsters.Select(static monster => monster.id).Order()], [.. data.item_inventory.Select(static item => item.item_type).Order()]);
    }

    public Books With(Bill bill)
    {
        var (monsters, items) = (Monsters.Concat(bill.Got).ToList(), Items.Concat(bill.Found).ToList());
        foreach (long id in bill.Given) Assert.True(monsters.Remove(id));
        foreach (var item in bill.Spent) Assert.True(items.Remove(item));
        return new(Gold + bill.Gold, Gems + bill.Gems, [.. monsters.Order()], [.. items.Order()]);
    }

    public override string ToString() => $"{Gold} gold, {Gems} gems, monsters {string.Join(' ', Monsters)}, items {string.Join(' ', Items)}";
}
