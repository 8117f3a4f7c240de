/*
 * Builds the lab's help page: a pictured sum of two unfused monsters that make a fully fused one,
 * with a few lines of text and a button below. It only lays out the page. The button is returned
 * beside it, because SecretLab must attach what a press does.
 */
using Engine;

namespace Vostle;

/// <summary>The page that explains fusions.</summary>
internal static class SecretLabHelp
{
    /// <summary>
    /// The signs depend on the width: a window from 19 to 75 and the next at 107 put the plus at
    /// 91, halfway between.
    /// </summary>
    private const int window_width = 56, window_height = 49;
    private const CharacterPersonality example = CharacterPersonality.GRIFFIN;

    public static (SceneObject page, QVButton understood) Make()
    {
        var understood = Buttons.Main("GOT IT");
        return (new("extra_help_container")
        {
            Rectangle.Fill(),
            MachineParts.SteelPipe(75, 242, 120),
            Window(19, 0), MachineParts.Sign("plus", 91, 237), Window(107, 0), MachineParts.Sign("next", 179, 237),
            Window(195, CharacterInstance.max_fusion_level),
            Skin.Row().At(19, 276, 232, 71, "words").With(
                Text.Lines("Two of a kind become one that is stronger and grows faster. It takes some hours.\n"
                    + "FUS 1,2: fused once, twice as strong.", color: Tone.Main).At(8, 5, 218, 33, "what"),
                Skin.Of("button_plum").At(8, 42, 33, 25, "fuse_button").With(
                    Line.Stack(Icon.Of("fus"), Text.Caption("FUSE", color: Tone.Main)).Fill(0, 0, 0, 3, "icon")),
                Text.Lines("Begin on the page of an Epic, Legendary or Master monster.").At(49, 43, 178, 22, "where")),
            understood.At(70, 352, 130, 28),
        }, understood);
    }

    /// <summary>
    /// The fusion level picks the picture, so 0 twice and then the maximum show before and after
    /// with one example monster.
    /// </summary>
    private static SceneObject Window(float x, int fusion_level) =>
        MonsterWindow.Make(new() { Sprite = CharacterDataHelpers.GetSprite(example, fusion_level) }).At(x, 222, window_width, window_height, "monster");
}
