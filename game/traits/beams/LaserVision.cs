/*
 * Strike picks a random foe, works out the damage and starts the beam; Step then deals that damage
 * in four ticks, half a second apart. While num_ticks_remaining is above zero the owner is
 * staring: no new stare can start, its attack speed is 0 and the cooldown stands still.
 */
using Engine;

namespace Vostle;

/// <summary>Stares at an enemy until it burns. It can't do anything else meanwhile.</summary>
public sealed class LaserVision : WorldEffectTrait
{
    private const int num_ticks = 4;
    private const float time_between_ticks = 0.5f, strength = 5;

    private int num_ticks_remaining = -1;
    private float tick_ttl;
    private Damage damage_per_tick;
    private WorldCharacter? target;
    private WorldLaserVision? attack_go;

    protected override bool Strike(WorldCharacter owner, CharacterInstance struck, Damage hit)
    {
        var foes = GetFoes(owner);
        if (foes.Count == 0 || num_ticks_remaining > 0) return false;
        target = Util.Choose(foes);
        // All ticks together deal five times the stronger blow: an amount of 8 gives 8 * 5 / 4 =
        // 10 a tick, 40 in all. A new Damage is built, so the attack's own hit is left as it was.
        damage_per_tick = new(GetStronger(hit).amount * strength / num_ticks, DamageType.MAGICAL, DamageElement.NONE);
        (num_ticks_remaining, tick_ttl) = (num_ticks, time_between_ticks);
        attack_go = Spawn<WorldLaserVision>("laser_vision");
        attack_go.Init(owner, target);
        return true;
    }

    public override void Step(float dt)
    {
        if (num_ticks_remaining <= 0)
        {
            // The base counts down ttl, so the second of cooldown begins only after the stare.
            base.Step(dt);
            return;
        }
        // A victim that is gone or dead ends the stare early, which also gives the owner its
        // attack speed back.
        if (target.OrNone() is not { has_died: false } victim)
        {
            num_ticks_remaining = -1;
            FadeOut();
            return;
        }
        if ((tick_ttl -= dt) > 0) return;
        tick_ttl = time_between_ticks;
        num_ticks_remaining--;
        victim.TakeDamage(new(damage_per_tick), false, false, Body);
        if (num_ticks_remaining == 0) FadeOut();
    }

    public override void OnUnlearn() => FadeOut();

    private void FadeOut() => attack_go.OrNone()?.PrettyDestroy();

    public override float AttackSpeedFilter(float speed, CharacterInstance subject) => subject == character && num_ticks_remaining > 0 ? 0 : speed;

    public override void OnPartyMemberDie(CharacterInstance victim)
    {
        if (victim == character) FadeOut();
    }
}
