/*
 * Fixes what a death leaves behind: items spread around the body, a new captive record, and
 * nothing at all without a killer. It also fixes that one forbidding trait rules out a revival.
 */
using Vostle;

namespace Tests;

public sealed class DropTests : DuelStage
{
    [Fact]
    public void Drops_lie_to_the_right_and_left_in_turn()
    {
        Meet(hp: 5);
        var profile = VostleUtil.GetProfile();
        long last_id = profile.data.last_created_character_id, level = Them.instance.level = 7;
        // Them reads theirs.members[0], which no longer finds the victim once it has died, so body
        // and record are held here.
        var (victim, record) = (Them, Them.instance);
        float x = victim.character_renderer.Owner.WorldPosition.X;
        victim.self_drop_forced = true;
        record.last_dps = 190;
        // Meet ends with its own Rolls, so these must come after it.
        Rolls(0.5, 0.5, 0.5, 0.0);
        victim.PrettyDie(Us);
        float[] places = [.. World.items.Select(item => MathF.Round((item.Owner.WorldPosition.X - x) * 10000) / 10000)];
        Assert.Equal(new[] { 0, 0.1875f, -0.1875f, 0.375f }.Take(places.Length), places);
        Assert.True(places.Length >= 2);

        var captive = World.items[^1].character_instance!;
        Assert.Equal((last_id + 1, 1L, captive.max_hp, 0f), (captive.id, captive.level, captive.hp, captive.last_dps));
        Assert.Equal((level, 0L, 1L), (record.level, record.hp, profile.data.num_characters_killed));
    }

    [Fact]
    public void Who_dies_by_nobodys_hand_leaves_nothing()
    {
        Meet(hp: 5);
        Them.self_drop_forced = true;
        Them.PrettyDie(null);
        Assert.Empty(World.items);
    }

    [Fact]
    public void One_trait_is_enough_to_forbid_a_revival()
    {
        Meet();
        // The forbidding probe sits in the middle, so neither the first nor the last alone
        // decides.
        foreach (bool forbids in new[] { false, true, false }) Watch(Us).forbids_revival = forbids;
        Assert.Equal((false, true), (Us.CanResurrect(), Them.CanResurrect()));
    }
}
