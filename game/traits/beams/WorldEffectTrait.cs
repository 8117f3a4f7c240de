using System.Diagnostics.CodeAnalysis;
using System.Numerics;
using Engine;

namespace Vostle;

/// <summary>Now and then an attack calls something into the world, which strikes on its own.</summary>
public abstract class WorldEffectTrait : TraitImpl
{
    /// <summary>In seconds.</summary>
    private const float min_delay = 1;
    private const float chance = 0.3f;
    /// <summary>In the world's units: how far it strikes, and how far before the owner's feet its mouth is.</summary>
    private const float reach = 20, mouth = 0.16f;

    /// <summary>Seconds until it can strike again.</summary>
    public float ttl;

    /// <summary>Strikes, unless there is nobody to strike. The hit is the attack's own record: later traits see what becomes of it.</summary>
    protected abstract bool Strike(WorldCharacter owner, CharacterInstance target, Damage hit);

    public override void OnAttack(List<CharacterInstance> targets, Damage damage, bool is_critical, WorldCharacter.TakeDamageResponse? take_dmg_res)
    {
        if (ttl <= 0 && EngineRandom.Value < chance && Body is { } owner && Strike(owner, targets[0], damage)) ttl = min_delay;
    }

    public override void Step(float dt)
    {
        if (ttl > 0) ttl -= dt;
    }

    protected static List<WorldCharacter> GetFoes(WorldCharacter owner) =>
        owner.GetCharactersInRadius(reach).FindAll(other => other.IsAlive() && other.allegiance != owner.allegiance);

    /// <summary>The stronger of this hit and a plain blow.</summary>
    protected Damage GetStronger(Damage hit)
    {
        var plain = CharacterDataHelpers.GetDamageFor(character.def.@class, character.str, character.@int);
        return plain.GetTotal() < hit.GetTotal() ? hit : plain;
    }

    /// <summary>Takes any enemy, and the blow for it, which is twice as hard. False when there is nobody.</summary>
    protected bool Aim(WorldCharacter owner, Damage hit, DamageType type, [NotNullWhen(true)] out WorldCharacter? foe, out Damage damage)
    {
        (foe, damage) = (null, hit);
        if (GetFoes(owner) is not { Count: > 0 } foes) return false;
        (foe, damage) = (Util.Choose(foes), GetStronger(hit));
        damage.amount *= 2;
        damage.type = type;
        return true;
    }

    protected static bool IsThere(WorldCharacter character) => character.Exists() && character.IsAlive();

    /// <summary>Sends a wave from the owner's mouth through all foes.</summary>
    protected void SendThrough<T>(string name, WorldCharacter owner, List<WorldCharacter> foes, Action<WorldCharacter> on_impact, float height = 0)
        where T : Sweep
    {
        var wave = Spawn<T>(name);
        bool goes_right = owner.actual_direction == 1;
        wave.Owner.Position = owner.Owner.Position + new Vector2(goes_right ? mouth : -mouth, height + owner.stand.Y);
        // Pictures of effects look to the left, those of monsters to the right.
        if (goes_right) wave.Owner.ScaleX *= -1;
        wave.Init(foes, on_impact);
    }

    /// <summary>Makes an effect, which goes when the party leaves the map; the caller places it in the world.</summary>
    protected T Spawn<T>(string name) where T : Component => Templates.Make(Templates.Get("attacks/" + name), world.GetCurrentChunk()!.Owner).Get<T>()!;
}
