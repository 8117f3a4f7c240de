/*
 * Checks three containers: a memoizer, a dictionary sorted by key with several values per key, and
 * a one-to-one mapping.
 */
using Vostle;

namespace Tests;

public sealed class ContainerTests
{
    [Fact]
    public void A_memoizer_asks_once_also_for_none()
    {
        var memo = new Memoizer<int, string?>();
        Assert.Null(memo.Get(1, () => null));
        // The null from the first call is kept as an answer, so this function is not asked.
        Assert.Null(memo.Get(1, () => "second"));
        Assert.Equal("other", memo.Get(2, () => "other"));
    }

    [Fact]
    public void Values_come_by_key_then_by_age()
    {
        var sorted = new SortedMultiDictionary<float, string>();
        sorted.Add(2, "last");
        sorted.Add(0, "a");
        sorted.Add(1, "middle");
        sorted.Add(0, "b");
        sorted.Add(0, "a");
        Assert.Equal(["a", "b", "a", "middle", "last"], sorted.GetValues());
        // Only the older of the two equal entries goes. Removing under a key that is not there
        // does nothing.
        sorted.Remove(0, "a");
        sorted.Remove(5, "a");
        Assert.Equal(["b", "a", "middle", "last"], sorted.Values);
    }

    [Fact]
    public void Pairs_stay_one_to_one()
    {
        var pairs = new QV.BiDictionary<string, int>();
        pairs.Add("a", 1);
        Assert.Throws<ArgumentException>(() => pairs.Add("a", 2));
        Assert.Throws<ArgumentException>(() => pairs.Add("b", 1));
        // The refused Add must leave no half of its pair behind, or "b" could not be added later.
        Assert.False(pairs.ContainsFirst("b"));
        pairs.RemoveBySecond(1);
        pairs.Add("b", 1);
        Assert.True(pairs.TryGetBySecond(1, out string? first));
        Assert.Equal("b", first);
        Assert.False(pairs.ContainsFirst("a"));
    }
}
