/*
 * Measures each take of each effect against the key shared by all scores, then feeds in recipes
 * with a known flaw to show that the measures notice them.
 */
using Assets;

namespace Tests;

public class SoundEffectTests
{
    [Fact]
    public void Every_effect_is_soft_short_and_in_every_key()
    {
        var shared = Measure.SharedKey(SoundFiles.ScoreNames().Select(SoundFiles.Score));
        foreach (var effect in SoundEffect.All())
            for (int take = 0; take < effect.TakeCount; take++)
            {
                var faults = Measure.Of(effect, effect.Render(take), shared).Where(measure => !measure.Passes);
                Assert.True(!faults.Any(), $"{effect.Name}, take {take + 1}: {string.Join(", ", faults)}");
            }
    }

    [Theory]
    [InlineData("sine E5 fall 0.2", "strange notes")]
    [InlineData("sine D5 fall 3", "seconds")]
    [InlineData("sine G7 fall 0.2", "whistle %")]
    [InlineData("sine G2 fall 0.2", "250 to 4000 Hz %")]
    public void A_bad_recipe_is_noticed(string tone, string title)
    {
        // Wraps the tone in the smallest group and sound that hold it; Single throws unless
        // exactly one effect is read.
        var effect = SoundEffect.Read($"group test -28\nsound test\n  {tone}").Single();
        var faults = Measure.Of(effect, effect.Render(0), [0, 2, 7]).Where(measure => !measure.Passes);
        // Other measures may fail as well; only the named one must be among them.
        Assert.Contains(title, faults.Select(measure => measure.Title));
    }
}
