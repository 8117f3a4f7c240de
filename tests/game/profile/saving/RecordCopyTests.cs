/*
 * Checks that RecordCopy.Of gives a profile of equal JSON that shares no object with its source,
 * by walking both object graphs into one set that compares by reference.
 */
using System.Collections;
using System.Text.Json.Serialization;
using Vostle;

namespace Tests;

public class RecordCopyTests
{
    [Fact]
    public void A_copy_holds_the_same_and_shares_no_record_with_the_game()
    {
        var data = (VostleProfileData)Filler.Fill(typeof(VostleProfileData), 1);
        data.character_inventory.Add(new() { def_id = (long)CharacterPersonality.CYCLOPS, traits = [new() { trait_id = TraitID.BURN }] });

        var copy = RecordCopy.Of(data);

        Assert.Equal(ProfileJson.Write(data), ProfileJson.Write(copy));
        var records = new HashSet<object>(ReferenceEqualityComparer.Instance);
        Gather(data, records);
        int num_records = records.Count;
        Gather(copy, records);
        // A shared object enters the set once: of ten records with one shared, 19 would be counted
        // instead of 20.
        Assert.Equal(2 * num_records, records.Count);
    }

    private static void Gather(object? x, HashSet<object> records)
    {
        if (x is null or string || x.GetType().IsPrimitive || x.GetType().IsEnum) return;
        // A boxed value type is a new object at every reading, so it is walked but not counted.
        if (!x.GetType().IsValueType) records.Add(x);
        if (x is IList list)
            foreach (object? item in list) Gather(item, records);
        else
            foreach (var field in x.GetType().GetFields())
                if (!field.IsStatic && !field.IsDefined(typeof(JsonIgnoreAttribute), true)) Gather(field.GetValue(x), records);
    }
}
