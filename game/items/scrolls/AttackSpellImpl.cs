namespace Vostle;

/// <summary>A scroll that wounds all enemies ahead.</summary>
public sealed class AttackSpellImpl(float damage_percent) : SpellImpl
{
    public readonly float damage_percent = damage_percent;

    /// <summary>Looks for enemies from the first member of the party on, in the direction in which it looks.</summary>
    protected override List<WorldCharacter> FindTargets(WorldParty party) => Ahead(party.members[0], party.members[0].actual_direction, reach);

    protected override void Strike(WorldCharacter target) =>
        target.TakeDamage(new(ShareOf(target, damage_percent), DamageType.PHYSICAL, DamageElement.NONE), false, false, null);

    public override Dictionary<string, object> GetDescriptionParams() => new() { ["amount"] = ItemNumbers.Percent(damage_percent) };
}
