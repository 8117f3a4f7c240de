using System.Text.Json.Nodes;
using Vostle;

namespace Tests;

public class ProfileJsonTests
{
    [Fact]
    public void Keys_stand_in_the_order_of_declaration_base_first_and_nothing_else_is_written()
    {
        var keys = JsonNode.Parse(ProfileJson.Write(new VostleProfileData()))!.AsObject().Select(pair => pair.Key).ToList();

        Assert.Equal(147, keys.Count);
        Assert.Equal(["guid", "revision", "is_social_enabled"], keys[..3]);
        Assert.Equal(["save_version", "gold", "gems", "tickets", "character_inventory"], keys[11..16]);
        Assert.Equal("is_bloop", keys[^1]);
    }

    [Fact]
    public void Amounts_are_text_enumerations_are_numbers_and_pairs_keep_their_capitals()
    {
        var data = new VostleProfileData { gold = 1500, tutorial_progress = [new("warps", 2)] };
        data.character_inventory.Add(new() { level = 12, @int = 7, atk_spd = 1.35m, traits = [new() { trait_id = TraitID.BURN, level = 3 }] });

        string text = ProfileJson.Write(data);

        Assert.Contains("\"gold\":\"1500\"", text);
        Assert.Contains("\"active_party_id\":1", text);
        Assert.Contains("\"tutorial_progress\":[{\"Key\":\"warps\",\"Value\":2}]", text);
        Assert.Contains("\"level\":\"12\",\"hp\":0", text);
        Assert.Contains("\"int\":7,\"base_int\":0,\"atk_spd\":1.35", text);
        Assert.Contains("\"traits\":[{\"trait_id\":16,\"level\":3}]", text);
        Assert.DoesNotContain("on_learn_trait", text);
    }

    [Theory]
    [InlineData("{\"gold\":1500}")]
    [InlineData("{\"gold\":\"1500\",\"has_gold_boost\":{\"a\":[1]}}")]
    public void Gold_is_read_from_text_and_number_beside_unknown_keys(string text) =>
        Assert.Equal(1500, ProfileJson.Read<VostleProfileData>(text).gold);

    [Fact]
    public void Missing_keys_and_null_keep_the_defaults()
    {
        string defaults = ProfileJson.Write(new VostleProfileData { save_version = 15 });

        Assert.Equal(defaults, ProfileJson.Write(ProfileJson.Read<VostleProfileData>("{\"save_version\":15}")));
        Assert.Equal(defaults, ProfileJson.Write(ProfileJson.Read<VostleProfileData>(
            "{\"save_version\":15,\"character_inventory\":null,\"shop_state\":null,\"last_username\":null,\"last_visited_map_idx\":null}")));
    }

    [Fact]
    public void Every_field_survives_a_round_trip()
    {
        var data = (VostleProfileData)Filler.Fill(typeof(VostleProfileData), 1);
        string text = ProfileJson.Write(data);

        Assert.DoesNotContain("null", text.Replace("\"ability\":null", ""));
        Assert.Equal(text, ProfileJson.Write(ProfileJson.Read<VostleProfileData>(text)));
    }

    [Fact]
    public void A_measurement_that_is_no_number_does_not_keep_the_profile_from_being_written()
    {
        var data = new VostleProfileData { character_inventory = [new() { last_dps = float.NaN }] };

        Assert.True(float.IsNaN(ProfileJson.Read<VostleProfileData>(ProfileJson.Write(data)).character_inventory[0].last_dps));
    }

    [Fact]
    public void Warps_of_older_saves_count_as_paid_out()
    {
        Assert.Equal(3600, ProfileJson.Read<VostleProfileData>("{\"time_warp_offset\":3600}").last_synced_warp_offset);
        Assert.Equal(0, ProfileJson.Read<VostleProfileData>("{\"time_warp_offset\":3600,\"last_synced_warp_offset\":0}").last_synced_warp_offset);
    }

    [Fact]
    public void The_copy_for_statistics_leaves_out_what_it_does_not_name()
    {
        var source = new VostleProfileData
        {
            guid = "g", tickets = 5, gold = 7, character_inventory = [new()],
            achievement_levels = [new() { name = "taps", level = 2 }],
        };

        var copy = new VostleProfileData(source);

        Assert.Equal((null, 0, 7, 0), (copy.guid, copy.tickets, copy.gold, copy.character_inventory.Count));
        Assert.NotSame(source.achievement_levels[0], copy.achievement_levels[0]);
        Assert.Equal(("taps", 2), (copy.achievement_levels[0].name, copy.achievement_levels[0].level));
    }
}
