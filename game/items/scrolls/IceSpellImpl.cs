/*
 * Chills each enemy that SpellImpl finds ahead and then takes a share of its full health in one
 * magical blow.
 */
namespace Vostle;

/// <summary>A scroll that hurts all enemies ahead and slows their attacks.</summary>
public sealed class IceSpellImpl(float damage_percent, float duration) : SpellImpl
{
    private const float attack_speed_left = 0.25f;

    public readonly float damage_percent = damage_percent;
    public readonly float duration = duration;

    protected override void Strike(WorldCharacter target)
    {
        // The chill is added before the blow, so it is already there when the damage is dealt.
        target.AddEffect(new ChillEffect(duration, attack_speed_left, TraitID.NONE, Icon("ice_scroll_icon")), null);
        // ShareOf takes a quarter for bosses: at 0.25, an enemy with 1000 health is dealt 250 and
        // a boss 62.5.
        target.TakeDamage(new(ShareOf(target, damage_percent), DamageType.MAGICAL, DamageElement.NONE), false, false, null);
    }

    public override Dictionary<string, object> GetDescriptionParams() =>
        new() { ["duration"] = ItemNumbers.Text(duration), ["amount"] = ItemNumbers.Percent(damage_percent) };
}
