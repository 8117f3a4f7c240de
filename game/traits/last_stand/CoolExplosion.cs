/*
 * Stores up the damage of landed hits and returns it in one explosion. OnTakeDamage counts hits
 * and adds their totals until the helper's interval is reached, then Explode strikes and stuns the
 * attacker's party and resets both sums. Dealers also go to NoteDealer, so that LastBlow can
 * charge the killer a share of its health.
 */
using Engine;

namespace Vostle;

/// <summary>Gives every tenth attacker's party all the blows back at once, and takes its killer along.</summary>
public sealed class CoolExplosion : LastBlow
{
    private float damage_accum;
    private int incoming_accum;
    private bool is_exploding;

    protected override float GetShare() => GetHelper<CoolExplosionHelper>().GetPactMultiplier();

    protected override Damage MakeDamage(float amount) =>
        new(amount, DamageType.PHYSICAL, DamageElement.NONE) { is_unavoidable = true, anti_resistance = 1 };

    public override void OnTakeDamage(Damage damage, bool did_avoid, WorldCharacter? from_who)
    {
        if (did_avoid) return;
        incoming_accum++;
        damage_accum += damage.GetTotal();
        // Two parties of these would else set each other off without end.
        if (incoming_accum >= GetHelper<CoolExplosionHelper>().GetExplosionInterval() && !is_exploding)
        {
            // Without a party to strike, both sums are kept, and a later hit tries again.
            if (from_who?.party is not { } enemies) return;
            Explode(enemies);
        }
        NoteDealer(from_who);
    }

    private void Explode(WorldParty enemies)
    {
        is_exploding = true;
        var source = Body;
        // Copied beforehand, because hits taken during the loop still add to damage_accum; every
        // enemy thus gets the same amount.
        float amount = damage_accum, stun = GetHelper<CoolExplosionHelper>().GetStunDuration();
        using (var all = Snapshot.Of(enemies.GetViewMembers()))
            foreach (var enemy in all)
            {
                // The sum is not divided: ten hits of 50 deal 500 to each enemy.
                enemy.TakeDamage(new(amount, DamageType.PHYSICAL, DamageElement.NONE), false, false, source);
                enemy.AddEffect(new StunEffect(stun, TraitID.COOL_EXPLOSION), null);
            }
        NoteProc();
        // Reset after the loop, which also discards what came in during the explosion.
        damage_accum = 0;
        incoming_accum = 0;
        is_exploding = false;
    }
}

public sealed class CoolExplosionHelper : TraitInstanceHelper
{
    public int GetExplosionInterval() => 10;

    public float GetStunDuration() => 2;

    public float GetPactMultiplier() => 0.25f;

    public override Dictionary<string, object> GetDescriptionParams(TraitInstance instance, CharacterInstance subject) => new()
    {
        ["interval"] = GetExplosionInterval().ToString(),
        ["duration"] = GetStunDuration().ToString(),
        ["pact_percent"] = TraitDescriptionFormat.Percent(GetPactMultiplier()),
    };
}
