/*
 * Finds the name, description and icon of a trait by building keys from its id.
 */
using Engine;

namespace Vostle;

public static partial class TraitHelpers
{
    public static string GetLocalizedName(TraitID trait_id) => Translate(trait_id + "_NAME");

    public static string GetLocalizedDescription(
        TraitID trait_id, TraitInstance instance, CharacterInstance subject, IReadOnlyDictionary<string, object>? override_parms = null)
    {
        // A trait without a helper starts with no parameters. The overrides are written
        // afterwards, so they win over the helper's values for the same key.
        var parms = TraitInstanceHelpers.helpers.GetValueOrDefault(trait_id)?.GetDescriptionParams(instance, subject) ?? [];
        foreach (var (key, value) in override_parms ?? new Dictionary<string, object>()) parms[key] = value;
        return Texts.Fill(Translate(trait_id + "_DESCRIPTION"), parms);
    }

    public static string GetIconName(TraitID trait_id) => TraitDefStore.Get(trait_id).trait_id.ToString().ToLowerInvariant();

    public static Sprite? GetIcon(TraitID trait_id) =>
        AtlasProvider.Get("gui_atlas", GetIconName(trait_id)) ?? AtlasProvider.Get("gui_atlas", "no_icon");

    /// <summary>
    /// A missing or empty text yields the key itself, so the gap shows on screen.
    /// </summary>
    private static string Translate(string term) => Texts.Get(term) is { Length: > 0 } text ? text : term;
}
