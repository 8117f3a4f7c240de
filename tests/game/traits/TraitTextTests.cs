/*
 * Compares each trait's parameters with its description and its icon name with the icon found. The
 * parameters of a helper are searched as placeholders in the raw text, and the filled text is then
 * searched for placeholders that remain.
 */
using Vostle;

namespace Tests;

public sealed class TraitTextTests : ProfileFixture
{
    public TraitTextTests() => Game.Prepare();

    /// <summary>A number that no text shows is as wrong as a gap in a text.</summary>
    [Fact]
    public void Texts_and_numbers_fit_together()
    {
        var owner = Give(CharacterPersonality.BAT);
        var faults = new List<string>();
        foreach (var (trait, def) in TraitDefStore.GetAll())
        {
            var instance = new TraitInstance(def, 7);
            string text = Engine.Texts.Get(trait + "_DESCRIPTION");
            var parms = TraitInstanceHelpers.helpers.GetValueOrDefault(trait)?.GetDescriptionParams(instance, owner) ?? [];
            // Here every parameter has to be shown, without exception. The key "chance" is
            // searched as {[chance]}.
            faults.AddRange(parms.Keys.Where(key => !text.Contains($"{{[{key}]}}")).Select(key => $"{trait} doesn't show {key}"));
            // A leftover brace means that the text asks for a parameter which the helper doesn't
            // yield.
            if (instance.GetLocalizedDescription(owner) is var filled && (filled == "" || filled.Contains('{'))) faults.Add($"{trait}: {filled}");
        }
        Assert.Empty(faults);
    }

    [Fact]
    public void Every_trait_has_its_own_icon() =>
        Assert.All(TraitDefStore.GetAll().Keys, trait => Assert.Equal(TraitHelpers.GetIconName(trait), TraitHelpers.GetIcon(trait)?.Name));
}
