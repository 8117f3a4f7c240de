namespace Vostle;

/// <summary>Sends hits back to the attacker. They come from nobody, so nobody sends them back again.</summary>
public abstract class Reflector : TraitImpl
{
    /// <summary>Deals the hit times the factor to the attacker, at most the given share of its health.</summary>
    protected void Reflect(Damage hit, float factor, float max_share, WorldCharacter attacker)
    {
        var blow = new Damage(hit)
        {
            amount = factor * hit.amount * (1 - hit.anti_resistance),
            secondary_amount = factor * hit.secondary_amount * (1 - hit.secondary_anti_resistance),
        };
        float cap = max_share * attacker.GetMaxHP(), total = blow.GetTotal();
        if (total > cap)
        {
            blow.amount *= cap / total;
            blow.secondary_amount *= cap / total;
        }
        SendBack(blow, attacker);
    }

    protected void SendBack(Damage blow, WorldCharacter attacker)
    {
        blow.traits.Add(instance.trait_id);
        attacker.TakeDamage(blow, false, false, null);
        Body?.AttributeDamage(blow);
    }
}
