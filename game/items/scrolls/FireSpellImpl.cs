/*
 * Burns each enemy that SpellImpl finds ahead, by an effect that spreads a share of the target's
 * full health evenly over the duration.
 */
namespace Vostle;

/// <summary>A scroll that sets all enemies ahead on fire, which hurts them once a second.</summary>
public sealed class FireSpellImpl(float damage_percent, float duration) : SpellImpl
{
    public readonly float damage_percent = damage_percent;
    public readonly float duration = duration;

    protected override void Strike(WorldCharacter target)
    {
        // One stab per whole second. A duration below 1 would give 0 stabs and make the integer
        // division below throw.
        int num_stabs = (int)duration;
        // The cast comes before the division, so fractions are lost twice: 0.25 of 1019 health is
        // 254.75, cut to 254, and five stabs take 50 each.
        long per_stab = (long)ShareOf(target, damage_percent) / num_stabs;
        target.AddEffect(new DoTEffect(per_stab, duration, num_stabs, true, DamageElement.FIRE, null, null, TraitID.NONE, Icon("fire_scroll_icon")), null);
    }

    public override Dictionary<string, object> GetDescriptionParams() =>
        new() { ["duration"] = ItemNumbers.Text(duration), ["amount"] = ItemNumbers.Percent(damage_percent) };
}
