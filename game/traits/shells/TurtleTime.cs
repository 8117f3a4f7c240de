/*
 * Runs on two timers that Step counts down: the time left in the shell and the cooldown after it.
 * A hit that lands may call Start, and while the first timer is above 0, the damage and attack
 * speed filters take effect. When it runs out, Step calls End, which starts the cooldown.
 */
namespace Vostle;

/// <summary>A hit may send it into its shell, where hits hardly hurt and it fights faster.</summary>
public sealed class TurtleTime : TraitImpl
{
    private float time_remaining, cooldown_remaining;

    private TurtleTimeHelper Helper => GetHelper<TurtleTimeHelper>();

    public bool IsTurtleTime => time_remaining > 0;

    public override void OnTakeDamage(Damage damage, bool did_avoid, WorldCharacter? from_who)
    {
        // The roll comes last, so it is made just for hits that landed while neither timer is
        // running.
        if (!did_avoid && cooldown_remaining <= 0 && !IsTurtleTime && Roll(Helper.GetChance(instance))) Start();
    }

    public void Start()
    {
        time_remaining = Helper.GetDuration(instance);
        NoteProc();
    }

    public void End() => cooldown_remaining = Helper.GetCooldown(instance);

    public override Damage IncomingDamageFilter(Damage damage, CharacterInstance asker, CharacterInstance? attacker)
    {
        // The filter can be asked about other characters too, whose damage passes unchanged.
        if (asker == character && IsTurtleTime) (damage.amount, damage.secondary_amount) = (damage.Least, 0);
        return damage;
    }

    public override float AttackSpeedFilter(float speed, CharacterInstance subject) =>
        subject == character && IsTurtleTime ? speed * Helper.GetSpeedMulti(instance) : speed;

    public override void Step(float dt)
    {
        // The order matters: the step that ends the shell already counts against the new cooldown.
        // With a dt of 0.5, it leaves 9.5 of the 10 seconds.
        if (IsTurtleTime && (time_remaining -= dt) <= 0) End();
        if (cooldown_remaining > 0) cooldown_remaining -= dt;
    }
}

/// <summary>
/// None of these values depends on the instance, so the trait's level changes nothing here. From
/// one start to the next it takes about 8 + 10 = 18 seconds at least.
/// </summary>
public sealed class TurtleTimeHelper : TraitInstanceHelper
{
    public float GetChance(TraitInstance instance) => 0.1f;

    public float GetSpeedMulti(TraitInstance instance) => 2;

    public float GetDuration(TraitInstance instance) => 8;

    public float GetCooldown(TraitInstance instance) => 10;

    public override Dictionary<string, object> GetDescriptionParams(TraitInstance instance, CharacterInstance subject) => new()
    {
        ["chance"] = TraitDescriptionFormat.Percent(GetChance(instance)),
        ["duration"] = GetDuration(instance).ToString(),
        ["speed_multi"] = TraitDescriptionFormat.Multiplier(GetSpeedMulti(instance)),
        ["cooldown"] = GetCooldown(instance).ToString(),
    };
}
