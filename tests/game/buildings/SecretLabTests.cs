/*
 * Drives the fusion lab by hand against a clock that the tests set themselves. Target and fodder
 * are two instances of one kind; a fusion begins through the profile, Now is moved, and
 * lab.Step(0) lets the lab notice the new time. Completions announced through on_complete_fusion
 * gather in told, so a test can count them.
 */
using Vostle;

namespace Tests;

public sealed class SecretLabTests : MachineFixture
{
    private readonly SecretLabImpl lab = new();
    private readonly List<CharacterInstance> told = [];
    private readonly CharacterInstance target, fodder;

    public SecretLabTests()
    {
        Stand(BuildingID.SECRET_LAB, 10);
        (target, fodder) = (Give(CharacterPersonality.MANTICORE), Give(CharacterPersonality.MANTICORE));
        lab.on_complete_fusion += (monster, _) => told.Add(monster);
    }

    [Theory]
    [InlineData(0, 6)]
    [InlineData(3, 24)]
    public void A_fusion_waits_until_it_is_fetched(int fusion_level, double hours)
    {
        target.SetFusion(fusion_level, 1 + fusion_level);
        profile.StartFusion(target, fodder);
        // One second short of the end: the lab still counts 1 and is not ready.
        Now += hours * hour - 1;
        lab.Step(0);
        Assert.Equal((1, true, false), (lab.GetFusionTimeRemaining(), lab.IsFusionInProgress(), lab.IsReady()));
        // The missing second plus 179 minutes and 59 seconds makes 180 minutes, the number that
        // Leave must return with the text.
        Now -= 179 * minute + 59;
        Assert.Equal(("Secret Lab - Your fusion is complete!", 180), Leave(lab));
        Now += 179 * minute + 59;
        double due = Now + 1;
        // A step with the clock below zero must not keep the fusion from completing at its due
        // time. Two steps follow there, yet told may hold the target only once.
        Now = -1;
        lab.Step(0);
        Now = due;
        lab.Step(0);
        lab.Step(0);
        Assert.Equal([target], told);
        Assert.Null(Leave(lab).text);
        // Whatever the clock says from now on.
        Now -= 24 * hour;
        lab.Step(0);
        Assert.True(lab.IsReady());
        profile.FinishFusion();
        Assert.Equal((fusion_level + 1, false), (target.fusion_level, lab.IsReady()));
    }

    /// <summary>
    /// One hour lies before the six hour end and seven after it; in both cases the fodder returns
    /// to the inventory and the fusion is forgotten.
    /// </summary>
    [Theory]
    [InlineData(1)]
    [InlineData(7)]
    public void Without_its_target_a_fusion_gives_back_what_it_took(double hours)
    {
        profile.StartFusion(target, fodder);
        Now += hours * hour;
        lab.Step(0);
        profile.RemoveCharacterInstance(target.id);
        lab.Step(0);
        Assert.Equal([fodder], Data.character_inventory);
        Assert.Equal((false, false, null), (lab.IsFusionInProgress(), lab.IsFusionReady(), Data.fusion_fodder));
    }

    [Fact]
    public void Only_what_is_owned_is_fused()
    {
        profile.SellCharacter(fodder);
        profile.StartFusion(target, fodder);
        Assert.Null(Data.fusion_fodder);
    }

    [Fact]
    public void A_fusion_begun_while_the_clock_ran_ahead_begins_anew()
    {
        Now += 365 * 24 * hour;
        profile.StartFusion(target, fodder);
        // The recorded start now lies ahead of the clock. The lab counts the full six hours again
        // instead of adding the year between.
        Now = 1e9;
        lab.Step(0);
        Assert.Equal(6 * hour, lab.GetFusionTimeRemaining());
    }
}
