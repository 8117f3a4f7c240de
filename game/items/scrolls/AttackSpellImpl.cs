namespace Vostle;

public sealed class AttackSpellImpl(float damage_percent) : SpellImpl
{
    public readonly float damage_percent = damage_percent;

    protected override void Strike(WorldCharacter target) =>
        target.TakeDamage(new(ShareOf(target, damage_percent), DamageType.PHYSICAL, DamageElement.NONE), false, false, null);

    public override Dictionary<string, object> GetDescriptionParams() => new() { ["amount"] = ItemNumbers.Percent(damage_percent) };
}
