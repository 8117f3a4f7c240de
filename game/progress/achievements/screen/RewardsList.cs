/*
 * Init writes each amount, shortened, into the label of its container, and hides the container
 * when the amount is 0 or less.
 */
using Engine;

namespace Vostle;

/// <summary>Gold and gems, whichever there are.</summary>
public sealed class RewardsList : Component
{
    public SceneObject gold_container;
    public SceneObject gems_container;

    public void Init(long gold, long gems)
    {
        Show(gold_container, gold);
        Show(gems_container, gems);
    }

    private static void Show(SceneObject container, long amount)
    {
        container.Active = amount > 0;
        container.GetInAll<Label>()!.Text = NumberAbbreviator.Suffix(amount, 3);
    }
}
