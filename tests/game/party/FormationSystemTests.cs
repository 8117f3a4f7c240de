/*
 * Checks how teams that stand in a formation gain its bonus and master it over time, with a list
 * that collects each mastery the system reports.
 */
using Vostle;

namespace Tests;

public sealed class FormationSystemTests : JourneyStage
{
    private readonly FormationInstance formation;
    private readonly FormationSystem system;
    private readonly List<FormationInstance> mastered = [];

    public FormationSystemTests()
    {
        (formation, system) = (new(5), new(Scene));
        system.on_master_formation += mastered.Add;
        // An eagle and a toad, in either team.
        Profile.AddFormationToInventory(formation);
        Profile.GetParty(1).AddMember(Catch().id, -1);
    }

    [Fact]
    public void A_party_masters_its_formation_away_from_home()
    {
        Scene.ChangePlayerParty(1, static _ => { }, static () => { });
        // The change of party takes time, so the test waits until both members are there.
        Assert.True(host.RunUntil(static () => !Scene.IsChangingPlayerParty() && HasParty && Party.members.Count == 2, 10));
        system.Step(1);
        // At home the formation counts as active and gives its boost of 1.02, but gathers no
        // mastery.
        Assert.Equal((1, 0, false), (Profile.data.most_active_formations, formation.mastery_accum, formation.mastery_complete));
        Assert.Equal(1.02f, system.GetActiveEffects()[(int)formation.id].GetDamageBoost(null!, null!));

        Travel(At(2));
        system.Step(1);
        Assert.True(formation.mastery_complete);
        Assert.Equal([formation], mastered);

        // From now on it needs nobody.
        Profile.GetParty(1).RemoveMember(Party.instance.members[1]);
        system.Step(1);
        // The party has lost a member, yet the effect stays, and the further step reports no
        // second mastery.
        Assert.Single(system.GetActiveEffects());
        Assert.Single(mastered);
    }

    [Fact]
    public void Time_away_counts_once_for_teams_that_stand_alike()
    {
        foreach (var kind in (CharacterPersonality[])[CharacterPersonality.EAGLE, CharacterPersonality.TOAD]) Profile.GetParty(0).AddMember(Catch(kind).id, -1);
        system.Step(1);
        system.RunOfflineMastery(600);
        // Both teams fulfil the formation, yet 600 seconds away add 600, not 1200. The step before
        // them added nothing.
        Assert.Equal(600, formation.mastery_accum);
        Assert.Equal([formation], mastered);
    }
}
