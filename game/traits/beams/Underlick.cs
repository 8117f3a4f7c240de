/*
 * Picks how many enemies to lick and sets a timer for each; Lick then spawns a tongue, whose
 * callback chills and hurts. Time passes before both stages, so each checks again who is still
 * there.
 */
using System.Numerics;
using Engine;

namespace Vostle;

/// <summary>Tongues lick several enemies from below, one after another. That is as cold as it sounds.</summary>
public sealed class Underlick : WorldEffectTrait
{
    private const float time_between_licks = 0.125f, below = 0.2f, chill_time = 3, chilled_speed = 0.2f;

    protected override bool Strike(WorldCharacter owner, CharacterInstance target, Damage hit)
    {
        var foes = GetFoes(owner);
        if (foes.Count == 0) return false;
        var damage = GetStronger(hit);
        damage.type = DamageType.PHYSICAL;
        // The upper bound is left out, so three foes give 1 to 3 licks, taken from the front of
        // the list.
        int count = EngineRandom.Range(1, foes.Count + 1);
        for (int i = 0; i < count; i++)
        {
            var foe = foes[i];
            // The delays are 0, 0.125, 0.25 seconds and so on. Each timer keeps its own foe, as
            // that variable belongs to one pass of the loop.
            Tweens.Later(i * time_between_licks, () => Lick(foe, damage, owner)).Real();
        }
        return true;
    }

    private void Lick(WorldCharacter foe, Damage damage, WorldCharacter owner)
    {
        // The world may have gone since the timer was set, and Spawn needs its current chunk.
        if (!IsThere(foe) || !world.Exists()) return;
        var tongue = Spawn<WorldUnderlick>("underlick");
        tongue.Owner.Position = foe.Feet - new Vector2(0, below);
        tongue.Init(foe, victim =>
        {
            if (!IsThere(victim) || !IsThere(owner)) return;
            var icon = AtlasProvider.Get("characters_atlas", "ice_scroll_icon");
            victim.AddEffect(new ChillEffect(chill_time, chilled_speed, TraitID.NONE, icon), owner);
            victim.TakeDamage(new(damage), false, false, owner);
        });
    }
}
