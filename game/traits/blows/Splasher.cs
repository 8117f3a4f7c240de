namespace Vostle;

/// <summary>A blow may strike the whole party of its victim once more, and harder.</summary>
public abstract class Splasher : TraitImpl
{
    protected virtual IEnumerable<WorldCharacter> Choose(List<WorldCharacter> enemies) => enemies;

    /// <summary>What each victim of the splash suffers besides.</summary>
    protected virtual void Trouble(WorldCharacter victim, WorldCharacter? dealer) { }

    public override void OnAttack(List<CharacterInstance> targets, Damage damage, bool is_critical, WorldCharacter.TakeDamageResponse? take_dmg_res)
    {
        var helper = GetHelper<SplashHelper>();
        if (!Roll(helper.GetChance(instance)) || GetPartyOf(targets[0]) is not { Count: > 0 } enemies) return;
        NoteProc();
        var dealer = Body;
        float factor = helper.GetDamageMulti(instance);
        foreach (var enemy in Choose(enemies))
        {
            var splash = new Damage(damage) { amount = damage.amount * factor, secondary_amount = damage.secondary_amount * factor };
            splash.traits.Add(instance.trait_id);
            enemy.TakeDamage(splash, false, false, dealer);
            Trouble(enemy, dealer);
        }
    }
}

/// <summary>Tells how likely a splash is, and how much harder than the blow.</summary>
public abstract class SplashHelper : TraitInstanceHelper
{
    public float GetChance(TraitInstance instance) => 0.2f;

    public abstract float GetDamageMulti(TraitInstance instance);
}
