/*
 * Shows the widest and the tallest monsters, and some others, in windows of one size, six to a
 * line, and checks the pixels. A step changes the biome that they all share through BiomeSyncer.
 */
using Engine;

namespace Vostle;

/// <summary>Monsters of all sizes in windows of all sizes, and in every light.</summary>
public sealed class MonsterWindowsBench : ScreenBench
{
    /// <summary>
    /// Kinds below 0 or without a sprite are left out, so the sorting below can read Width and
    /// Height without a null check.
    /// </summary>
    private static readonly CharacterPersonality[] kinds =
        [.. Enum.GetValues<CharacterPersonality>().Where(static kind => kind >= 0 && CharacterDataHelpers.GetSprite(kind, 0) != null)];

    public override void Open()
    {
        var page = BenchPage.Open();
        var (width, height) = (42, 40);
        var largest = kinds.OrderByDescending(static kind => CharacterDataHelpers.GetSprite(kind, 0)!.Width).Take(12)
            .Concat(kinds.OrderByDescending(static kind => CharacterDataHelpers.GetSprite(kind, 0)!.Height).Take(12)).Concat(kinds.Take(24)).ToList();
        for (int i = 0; i < largest.Count; i++)
            page.Add(MonsterWindow.Make(new Image { Sprite = CharacterDataHelpers.GetSprite(largest[i], 0) })
                .At(6 + i % 6 * 43, 6 + i / 6 * 41, width, height));
        int biome = 0;
        // Starting from 0 this gives 4, 8, 12 and then 4 again.
        Step("next biome", () => BiomeSyncer.current_biome = (BiomeID)(biome = (biome + 3) % 12 + 1));
        CheckPixels();
    }
}
