/*
 * A fixed blinding time and its description.
 */
namespace Vostle;

public sealed class LastLaughHelper : TraitInstanceHelper
{
    public float GetBlindDuration(TraitInstance instance) => 3;

    /// <summary>
    /// The cast to long drops any fraction: 2.5 would show as 2.
    /// </summary>
    public override Dictionary<string, object> GetDescriptionParams(TraitInstance instance, CharacterInstance subject) =>
        new() { ["duration"] = NumberAbbreviator.Suffix((long)GetBlindDuration(instance), 3) };
}
