/*
 * Finds a tribute's description by its effect and fills in the numbers from that effect's helper.
 */
using Engine;

namespace Vostle;

public partial class TributeDef
{
    public string GetLocalizedDescription()
    {
        // ATTACK gives FORMATION_ATTACK_DESCRIPTION, and this key itself is shown if its text is
        // null or empty.
        string term = $"FORMATION_{effect_id}_DESCRIPTION";
        return Texts.Get(term) is { Length: > 0 } text ? Texts.Fill(text, TributeEffectHelpers.helpers[effect_id].GetDescriptionParams(this)) : term;
    }
}
