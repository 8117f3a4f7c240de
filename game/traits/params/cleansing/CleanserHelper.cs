/*
 * Supplies the chance and the cooldown between tries.
 */
namespace Vostle;

/// <summary>Tries it by chance every few seconds.</summary>
public abstract class CleanserHelper : TraitInstanceHelper
{
    /// <summary>
    /// Subclasses may override the chance, and the description follows; the cooldown of 2 is the
    /// same for all of them.
    /// </summary>
    public virtual float GetChance(TraitInstance instance) => 0.3f;

    public float GetCooldown(TraitInstance instance) => 2;

    public override Dictionary<string, object> GetDescriptionParams(TraitInstance instance, CharacterInstance subject) => new()
    {
        ["chance"] = TraitDescriptionFormat.Percent(GetChance(instance)),
        ["cooldown"] = GetCooldown(instance).ToString(),
    };
}
