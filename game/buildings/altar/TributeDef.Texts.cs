using Engine;

namespace Vostle;

public partial class TributeDef
{
    public string GetLocalizedDescription() => Describe(effect_id, TributeEffectHelpers.helpers[effect_id].GetDescriptionParams(this));

    public static string Describe(TributeEffectID effect_id, Dictionary<string, string> parameters)
    {
        string term = $"FORMATION_{effect_id}_DESCRIPTION";
        return Texts.Get(term) is { Length: > 0 } text ? Texts.Fill(text, parameters) : term;
    }
}
