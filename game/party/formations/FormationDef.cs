namespace Vostle;

/// <summary>A group of monsters that strengthens its party.</summary>
public sealed class FormationDef(
    int id, IEnumerable<CharacterPersonality> characters, FormationEffectID effect_id, float effect_parm_0, FormationRarity droprate)
{
    public readonly int id = id;
    /// <summary>A kind needed twice is listed twice.</summary>
    public readonly IReadOnlyList<CharacterPersonality> characters = [.. characters.Order()];
    public readonly FormationEffectID effect_id = effect_id;
    public readonly float effect_parm_0 = effect_parm_0;
    public readonly FormationRarity droprate = droprate;
}
