using Vostle;
using static Vostle.CharacterPersonality;

namespace Tests;

public class FusionTests : ProfileFixture
{
    [Fact]
    public void A_fusion_waits_for_the_network_and_takes_the_source_out_of_the_bag()
    {
        var (target, source) = (Give(MANTICORE), Give(MANTICORE));
        profile.StartFusion(target, source);
        Assert.Null(Data.fusion_fodder);

        QVTime.instance.NetworkNowSecs = 1000;
        profile.StartFusion(target, source);
        Assert.Equal((1000, target.id, 1), (Data.fusion_start_time, Data.fusion_target_id, Data.character_inventory.Count));

        profile.FinishFusion();
        Assert.Equal((1, 2, -1, null), (target.fusion_level, target.fusion_quality, Data.fusion_target_id, Data.fusion_fodder));
    }

    [Fact]
    public void A_running_fusion_keeps_its_fodder_and_a_finished_monster_fuses_no_more()
    {
        QVTime.instance.NetworkNowSecs = 1000;
        var (target, source, other) = (Give(MANTICORE), Give(MANTICORE), Give(MANTICORE));
        target.SetFusion(4, 16);
        profile.StartFusion(target, source);
        Assert.Null(Data.fusion_fodder);

        profile.StartFusion(other, source);
        profile.StartFusion(source, target);
        Assert.Same(source, Data.fusion_fodder);
        Assert.Equal(2, Data.character_inventory.Count);
    }
}
