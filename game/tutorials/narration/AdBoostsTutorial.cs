using Engine;

namespace Vostle;

public sealed class AdBoostsTutorial() : Hint("ad_boosts", "Watch ads to boost your gold and speed both on and offline (including time warps.) Reach ad milestones to earn permanent boosts, gems, and more.", until_answered)
{
    protected override bool IsTime() => GetScreen<AdsScene>() != null;

    protected override IEnumerator<Wait> DoRun()
    {
        yield return Listen("What I call an ad is a little show. Your monsters love to be on stage!");
        using var advice = base.DoRun();
        while (advice.MoveNext()) yield return advice.Current;
    }
}
