namespace Vostle;

public sealed class AdBoostsTutorial() : Hint(
    "ad_boosts",
    "Watch ads to boost your gold and speed both on and offline (including time warps.) Reach ad milestones to earn permanent boosts, gems, and more.",
    until_answered)
{
    protected override bool IsTime() => GetScreen<AdsScene>() != null;
}
