/*
 * Builds the stage of the puppet show as a tree of scene objects, registered as "puppet_show".
 * Build first makes the parts that PuppetShow has to reach later and puts them in its fields, then
 * places the same objects in the tree, so what the component moves and fills is what the player
 * sees. Star, title, ability texts and rarity come from PuppetShow once it is created. Spectators
 * and Curtain make the pieces that need a loop or occur twice.
 */
using Engine;

namespace Vostle;

/// <summary>The stage with its star above, what it can do below, and the way out.</summary>
[Content]
public static class PuppetShowTemplate
{
    // Layout units: the height of the valance, and where stage and pit begin below the upper edge.
    private const int valance = 48, stage_top = 44, stage_height = 232, pit = 290;

    /// <summary>
    /// From left to right. The last of the six begins at 12 + 5 * 42 = 222; a seventh would begin
    /// at 264 and hardly fit in a row 270 wide.
    /// </summary>
    private static readonly CharacterPersonality[] spectators =
    [
        CharacterPersonality.RAT, CharacterPersonality.TOAD, CharacterPersonality.DOG,
        CharacterPersonality.WARRIOR, CharacterPersonality.SLIME, CharacterPersonality.BEETLE,
    ];

    public static void Register() => Templates.Register("puppet_show", Build);

    private static SceneObject Build()
    {
        var (ribbon, close) = (Ribbon.Make(CharacterRarity.COMMON, ""), Buttons.Stop(Icon.Close));
        close.Owner.Add(new AndroidBackButton());
        var (shadow, spectators) = (new Image { Sprite = Enlarged.Of(Skin.Sprite("window_shadow")) }.From(0.5f, 0, 0, 26, 44, 10, "shadow"), Spectators());
        // The halves cover 0 to 136 and 134 to 270, so they overlap by 2 units and leave no gap
        // when closed. PuppetShow slides each 112 aside, which leaves 24 units of cloth at either
        // edge. They end at 44 + 232 - 3 = 273, just where the dark strip begins.
        var show = new PuppetShow
        {
            shadow = shadow, spectators = spectators,
            page = new() { title_text = ribbon.label, close_button = close }, ribbon = ribbon, star = new(), ability_icon = new(),
            ability_name = Text.Title(color: Tone.Bright), ability_text = Text.Lines(), reward_text = Text.Body("", Align.Top), progress = Bars.Gold(),
            left_curtain = Rectangle.At(0, stage_top, 136, stage_height - 3), right_curtain = Rectangle.At(134, stage_top, 136, stage_height - 3),
        };
        // The image that takes touches keeps them from the game behind. The theatre stays centred
        // at a fixed size, while the floor is half the window's height plus height / 2 - pit, so
        // its upper edge meets the rail however tall the window is.
        return new("")
        {
            Rectangle.Fill(), new Image { Color = Tone.Outline, TakesTouches = true }, new Group(), show, show.page,
            // In a larger window there is more of both around the stage.
            Skin.Of("theatre_curtain").Fill(name: "curtain"),
            new SceneObject("floor")
            {
                new Rectangle { AnchorMin = new(0, 0), AnchorMax = new(1, 0.5f), Pivot = new(0, 0), SizeOffset = new(0, PlayInterface.height / 2 - pit) },
                Skin.Planks(),
            },
            new SceneObject("theatre")
            {
                Rectangle.Middle(PlayInterface.width, PlayInterface.height),
                new SceneObject("stage")
                {
                    Rectangle.At(0, stage_top, 270, stage_height).Clipping(), Skin.Of("theatre_stage"),
                    shadow,
                    new SceneObject("place") { Rectangle.Fill(bottom: 30), new Row { Align = Align.Bottom }, show.star.Free("star") },
                },
                Curtain(show.left_curtain), Curtain(show.right_curtain),
                Skin.Of("theatre_curtain").At(0, 0, 270, valance, "valance"), Skin.Of("theatre_fringe").At(0, valance, 270, 12, "fringe"),
                Skin.Fill(Tone.Outline).At(0, stage_top + stage_height - 3, 270, 20, "dark"), spectators,
                Skin.Planks().At(0, pit, 270, PlayInterface.height - pit, "planks"), Skin.Beam().At(0, pit, 270, 8, "rail"),
                ribbon.At(65, 20, 140, 17), close.At(246, 5, 19, 19),
                new SceneObject("ability")
                {
                    Rectangle.At(13, 314, 244, 58), Skin.Card(),
                    new SceneObject("icon") { Rectangle.At(8, 9, 16, 16), Skin.GoldRing(), show.ability_icon.In(0, 0, 16, 16, "picture") },
                    show.ability_name.At(31, 8, 204, 9, "name"), show.ability_text.At(31, 21, 204, 42, "text"),
                },
                show.reward_text.At(13, 396, 244, 10), show.progress.At(62, 411, 146, 8),
            },
        };
    }

    /// <summary>
    /// The rectangle must be the very one that PuppetShow holds: the show slides its Owner, which
    /// is the object made here.
    /// </summary>
    private static SceneObject Curtain(Rectangle place) => new("curtain") { place, Skin.Of("theatre_curtain") };

    /// <summary>The heads of the audience, seen from behind in the dark.</summary>
    private static SceneObject Spectators()
    {
        // Begins at 44 + 232 - 14 = 262 and reaches down to 302, past the planks' edge at 290.
        var row = new SceneObject("spectators") { Rectangle.At(0, stage_top + stage_height - 14, 270, 40) };
        for (int i = 0; i < spectators.Length; i++)
        {
            // Heads are set by their lower edge, at 30 for even places and 34 for odd ones,
            // whatever their height. That is 292 or 296 in the theatre, so the planks, which begin
            // at 290 and are listed later, hide where the heads end.
            var head = new Image { Sprite = CharacterDataHelpers.GetSprite(spectators[i], 0), Color = Rgba.Hex(0x33263a) };
            row.Add(head.At(12 + i * 42, 30 - head.PreferredSize.Y + i % 2 * 4, head.PreferredSize.X, head.PreferredSize.Y, "spectator"));
        }
        return row;
    }
}
