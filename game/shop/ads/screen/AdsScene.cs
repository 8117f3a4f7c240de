using Engine;

namespace Vostle;

/// <summary>The page "Gifts": what one gets for watching.</summary>
public sealed class AdsScene : Component
{
    public AdBoostableView gold_boostable;
    public AdBoostableView speed_boostable;
    public AdMilestoneScroller milestone_scroller;
    public AdBoostSystem ad_boost_system;

    /// <summary>Does nothing: the screen fills itself when it starts.</summary>
    public void Init() { }

    protected override void Started()
    {
        ad_boost_system = VostleUtil.GetAdBoostSystem()!;
        gold_boostable.Init("gold", ad_boost_system);
        speed_boostable.Init("speed", ad_boost_system);
        milestone_scroller.Init(ad_boost_system);
    }
}
