/*
 * Names every item and ties it to a recipe in Potions or Scrolls, without drawing yet. Three sizes
 * with 6 single and 15 paired effects give 63, mega adds 6, revive in its forms 8, the two chance
 * potions 2 and the scrolls 10: 89 in all. Sizes and effects are also lookup keys in Potions, so a
 * misspelt one fails only when the picture is drawn.
 */
using Engine;

namespace Assets;

/// <summary>
/// The 89 items. The bottle's shape is the size, its liquid is the effect, and two effects share one bottle half and half.
/// A lesser scroll is small and plain, a greater one has golden rods.
/// </summary>
public sealed class ItemArt : IArtSource
{
    private static readonly string[] sizes = ["small", "medium", "large", "mega"];

    /// <summary>
    /// Each two of the six effects once. The order counts: the first word fills the left half of
    /// the bottle, the second the right.
    /// </summary>
    private static readonly string[] pairs =
    [
        "holy_and_avoid", "holy_and_hp", "holy_and_speed", "holy_and_atk", "holy_and_def",
        "avoid_and_hp", "avoid_and_speed", "avoid_and_atk", "avoid_and_def",
        "hp_and_speed", "atk_and_hp", "def_and_hp", "atk_and_speed", "def_and_speed", "atk_and_def",
    ];

    /// <summary>
    /// The item's name and the key of its liquid differ: "atk_speed_potion" is drawn with "speed".
    /// </summary>
    private static readonly (string Name, string Effect)[] potions =
        [("hp_potion", "hp"), ("atk_speed_potion", "speed"), ("atk_potion", "atk"), ("def_potion", "def"), ("avoid_potion", "avoid"), ("holy_water", "holy")];

    public string Texture => "main";

    public IEnumerable<Art> All()
    {
        foreach (string size in sizes)
        {
            foreach (var (name, effect) in potions) yield return Item($"{size}_{name}", () => Potions.Draw(size, effect));
            // Mega bottles come with single effects only.
            if (size == "mega") continue;
            // "holy_and_hp" becomes "holy" and "hp", passed on as the list of effects.
            foreach (string pair in pairs) yield return Item($"{size}_{pair}", () => Potions.Draw(size, pair.Split("_and_")));
        }
        foreach (string second in (string[])["avoid", "hp", "speed", "atk", "def", "holy"])
            yield return Item("revive_and_" + second, () => Potions.Draw("revive", "revive", second));
        // A single effect, so unlike the pairs above this bottle carries its sign.
        yield return Item("revive", () => Potions.Draw("revive", "revive"));
        yield return Item("mega_revive", () => Potions.Draw("mega_revive", "revive"));
        yield return Item("capture_chance_potion", () => Potions.Draw("medium", "capture"));
        yield return Item("crit_chance_potion", () => Potions.Draw("medium", "crit"));
        foreach (string spell in (string[])["attack", "fire", "ice", "stun", "banish"])
        {
            yield return Item($"lesser_{spell}_scroll", () => Scrolls.Draw(greater: false, spell));
            yield return Item($"greater_{spell}_scroll", () => Scrolls.Draw(greater: true, spell));
        }
    }

    private static Art Item(string name, Func<Picture> draw) => new(Shelves.Characters, name, draw);
}
