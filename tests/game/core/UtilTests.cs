/*
 * Checks the general helpers in Util: dates, wrapping, ranges, random choice, sorted insertion,
 * copying, completion and scrambling. Most tests are worked examples; sorted insertion and
 * scrambling are tried on samples drawn by CsCheck. Where the draws themselves matter, a
 * SteeredRandom stands in for chance and counts them.
 */
using CsCheck;
using Vostle;

namespace Tests;

public sealed class UtilTests
{
    [Fact]
    public void Dates_become_seconds()
    {
        var date = new DateTime(1970, 1, 1, 0, 0, 0, 900, DateTimeKind.Utc);
        // Universal seconds count from the year 1 and drop the 900 milliseconds, while the Unix
        // epoch keeps them as 0.9.
        Assert.Equal(62135596800, Util.ToUniversalSecs(date));
        Assert.Equal(0.9, Util.ToUnixEpoch(date), 9);
        // A date without a kind is read as UTC; the next line gives the same moment as local time
        // and must get the same number.
        Assert.Equal(63902822400, Util.ToUniversalSecs(new(2026, 1, 1)));
        Assert.Equal(63902822400, Util.ToUniversalSecs(new DateTime(2026, 1, 1, 0, 0, 0, DateTimeKind.Utc).ToLocalTime()));
    }

    /// <summary>
    /// Both ends belong to the range, so 0 to 4 has five places and 7 becomes 2. An empty range, 3
    /// to 2, gives its lower end.
    /// </summary>
    [Theory]
    [InlineData(-1, 0, 4, 4)]
    [InlineData(5, 0, 4, 0)]
    [InlineData(7, 0, 4, 2)]
    [InlineData(-6, 0, 4, 4)]
    [InlineData(9, 3, 5, 3)]
    [InlineData(2, 3, 5, 5)]
    [InlineData(99, 3, 2, 3)]
    public void Whole_numbers_wrap(int val, int min, int max, int expected) => Assert.Equal(expected, Util.Wrap(val, min, max));

    /// <summary>
    /// Here 360 stays as it is and isn't turned into 0.
    /// </summary>
    [Theory]
    [InlineData(370, 10)]
    [InlineData(360, 360)]
    [InlineData(0, 0)]
    [InlineData(-30, 330)]
    [InlineData(-750, 330)]
    public void Angles_wrap(float val, float expected) => Assert.Equal(expected, Util.Wrap(val, 0f, 360f), 3);

    [Fact]
    public void Ranges_include_their_ends_on_request()
    {
        Assert.False(Util.IsInRange(1, 1, 2, false));
        Assert.True(Util.IsInRange(1, 1, 2, true));
    }

    [Fact]
    public void Shuffling_draws_once_for_each_place_from_the_last_down()
    {
        // Each draw of 0 swaps the current place with the first: ABCD, DBCA, CBDA, BCDA. The first
        // place needs no draw, hence three for four letters and none for a single item.
        var random = new SteeredRandom(0);
        string[] letters = ["A", "B", "C", "D"];
        Util.Shuffle(letters, random);
        Assert.Equal(["B", "C", "D", "A"], letters);
        Assert.Equal(3, random.Drawn);

        Util.Shuffle(new[] { 1 }, random);
        Assert.Equal(3, random.Drawn);
    }

    [Fact]
    public void A_seed_repeats_choices()
    {
        int[] numbers = [.. Enumerable.Range(0, 1000)];
        int[] Choices()
        {
            Util.SetSeed(5);
            return [Util.Choose(numbers), Util.Choose(numbers), Util.Choose(numbers)];
        }
        Assert.Equal(Choices(), Choices());
        Assert.Equal("can't choose from list with no elements",
            Assert.Throws<InvalidOperationException>(() => Util.Choose(new List<int>())).Message);
    }

    [Fact]
    public void Sorted_lists_stay_sorted() =>
        Gen.Int[0, 9].List[0, 20].Sample(items =>
        {
            var list = new List<int>();
            foreach (int item in items) Util.AddSorted(list, item);
            return list.SequenceEqual(items.Order());
        });

    [Fact]
    public void An_item_equal_to_the_last_goes_behind_it()
    {
        // Version is a class, so two equal ones can still be told apart by reference.
        var old = new Version(1, 0);
        var added = new Version(1, 0);
        List<Version> list = [new(0, 1), old];
        Util.AddSorted(list, added);
        Assert.Same(added, list[2]);
    }

    /// <summary>
    /// Declared out of order and with a negative value, because Enum.GetValues sorts by unsigned
    /// value and would put Below last.
    /// </summary>
    private enum Signed { B = 2, Below = -1, A = 0 }

    [Fact]
    public void Enumerations_are_listed_in_ascending_order() =>
        Assert.Equal([Signed.Below, Signed.A, Signed.B], Util.EnumToArray<Signed>());

    [Fact]
    public void A_deep_copy_shares_nothing()
    {
        var original = new List<GachaHistoryEntry> { new() { id = 3, quantity = 4 } };
        var copy = Util.DeepCopy(original);
        original[0].quantity = 9;
        Assert.Equal((3, 4), (copy[0].id, copy[0].quantity));
    }

    [Fact]
    public void Completion_waits_for_every_listener()
    {
        var pending = new List<Action>();
        int completed = 0;
        // The first listener holds its callback back and the second calls it at once, so one
        // answer out of two must not complete anything.
        Action<string, Action> evt = (_, done) => pending.Add(done);
        evt += (text, done) => { Assert.Equal("x", text); done(); };

        Util.OnAllComplete(evt, ["x"], () => completed++);
        Assert.Equal(0, completed);
        pending[0]();
        Assert.Equal(1, completed);
    }

    [Fact]
    public void Scrambled_bytes_come_back() =>
        Gen.Byte.Array.Select(Gen.Byte).Sample((bytes, key) => Util.XORDecrypt(Util.XOREncrypt(bytes, key), key).SequenceEqual(bytes));
}
