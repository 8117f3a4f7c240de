using System.Globalization;
using Engine;

namespace Vostle;

public partial class TributeDef
{
    public string GetLocalizedDescription()
    {
        string term = $"FORMATION_{effect_id}_DESCRIPTION";
        float percent = effect_parm_0 * 100 - 100;
        string percent_bonus = percent.ToString(effect_id == TributeEffectID.DEF ? "0.#" : "N0", CultureInfo.InvariantCulture);
        return Texts.Get(term, ("percent_bonus", percent_bonus)) is { Length: > 0 } text ? text : term;
    }
}
