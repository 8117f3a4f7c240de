/*
 * Registers the tower's entry screen and the three small templates that it fills its lists with: a
 * guard, a reward and a sum of gems. Build makes the labels and buttons first, because each is
 * needed twice, in the tree and in a field of TowerEntryScene. That component finds some things by
 * their position, such as the tip on the button and the line round the price, so moving them here
 * affects it.
 */
using Engine;

namespace Vostle;

/// <summary>The room of the next floor with its guards, the story, and below it the rewards beside the button.</summary>
[Content]
public static class TowerEntryTemplate
{
    /// <summary>
    /// In interface units. The outline is one unit wide on each side, so the frame is 254 by 82;
    /// the wall covers 1 to 50 from the top and the floor 51 to 81, with one unit of outline
    /// between them.
    /// </summary>
    private const int room_width = 252, room_height = 80, floor_height = 30;

    public static void Register()
    {
        Templates.Register("tower_enemy", Enemy);
        Templates.Register("tower_reward", Reward);
        Templates.Register("tower_gem_reward", static () => new("")
        {
            Rectangle.At(0, 0, 28, 34), Icon.Gems.In(0, 4, 28, 10, "icon"), Text.Title("", Align.Centre).At(0, 17, 28, 9, "amount"),
        });
        Templates.Register("tower_entry_scene", Build);
    }

    private static SceneObject Build()
    {
        var (heading, story, floor_text) = (Text.Title("", color: Tone.Bright), Text.Lines(), Text.Lines(color: Tone.Main));
        var (time, enter_text, price) = (Text.Body("", Align.Centre, Tone.Quiet), Text.Ringed(), Text.Ringed());
        var price_icon = new Image();
        // Icon and price share a line of their own, because ShowPriceIcon hides the icon's parent;
        // the words above must not go with it.
        var enter_lines = Line.Stack(enter_text, Line.Of(price_icon, price));
        enter_lines.Spacing = 4;
        var enter = Buttons.Main(enter_lines);
        // Has to sit on the button itself, where TowerEntryScene.Init looks for it.
        enter.Owner.Add(new TappedTip());
        var bundle = Buttons.Holding(ButtonColor.PLUM, Icon.Of("key").In(0, 3, 37, 16, "icon"),
            Text.Caption("OFFER", Align.Centre, Tone.Main).At(0, 23, 37, 7));
        // Fills the room, so that places count from the middle of its upper edge. Feet 69 to 77
        // units below that edge stand on the floor, which spans 51 to 81.
        var enemies = new SceneObject("enemies") { Rectangle.Fill() };
        // Two monsters and a sum of gems just fit: 34 + 2 + 34 + 2 + 28 = 100 of 101 units.
        var rewards = new SceneObject("rewards") { Rectangle.At(4, 12, 101, 34), new Row { Spacing = 2 } };
        return new("")
        {
            Rectangle.Fill(), new FabScene(),
            new TowerEntryScene
            {
                ui_character_fab = Templates.Get("tower_enemy"), reward_character_fab = Templates.Get("tower_reward"),
                gem_reward_fab = Templates.Get("tower_gem_reward"),
                heading = heading, tower_description = story, level_description = floor_text, enemies_container = enemies, rewards_container = rewards,
                time_remaining_text = time, enter_button = enter, enter_button_text = enter_text, enter_price_text = price, enter_price_icon = price_icon,
                key_icon_spr = Skin.Sprite("icon_key"), gem_icon_spr = Skin.Sprite("icon_gems"), bundle_button = bundle,
                // The first of a party may be a giant. Small parties stand in the middle.
                regular_enemy_slot_locations = [new(-48, -77), new(1, -69), new(50, -77), new(99, -69), new(-97, -69)],
                mega_enemy_slot_locations = [new(-55, -76), new(50, -76)],
            },
            new SceneObject("room")
            {
                Rectangle.At(8, 198, room_width + 2, room_height + 2), Skin.Fill(Tone.Outline),
                Part(1, room_height - floor_height - 1, 168, "wall"), Part(room_height - floor_height + 1, floor_height, 291, "floor"),
                new SceneObject("plate")
                {
                    new Rectangle { AnchorMin = new(0, 1), AnchorMax = new(0, 1), Pivot = new(0, 1), Anchored = new(3, 2), Fit = Fit.Both },
                    Skin.WorldPlate(), new Row { Insets = new(6, 4, 6, 3) }, heading.Free(),
                },
                enemies,
            },
            story.At(12, 283, 248, 33), floor_text.At(12, 317, 248, 22),
            new SceneObject("reward_card") { Rectangle.At(8, 339, 107, 50), Skin.Row(), Text.Caption("REWARDS").At(5, 4, 60, 5), rewards },
            time.At(119, 341, 143, 8), bundle.At(119, 353, 37, 36),
            enter.From(1, 1, -8, -353, 143, 36),
        };
    }

    /// <summary>A band of the tower's wall, so that the guards stand before its torches and yet on its carpet.</summary>
    private static SceneObject Part(float y, float height, float from, string name) => new(name)
    {
        new Rectangle
        {
            // Clips the tall picture to this band. The picture is moved up by "from", so the wall
            // shows its rows 168 to 217 and the floor 291 to 321, leaving out what lies between.
            AnchorMin = new(0, 1), AnchorMax = new(0, 1), Pivot = new(0, 1), Anchored = new(1, -y), SizeOffset = new(room_width, height), Clips = true,
        },
        new Image { Sprite = Sprites.Get("tower", "wall_bg_0") }.At(0, -from, 251, 386, "wall"),
    };

    /// <summary>
    /// The root has no size, so the point where ShowEnemies puts it is where the feet stand. The
    /// picture hangs on that point by the middle of its lower edge and grows upwards, however large
    /// the monster is.
    /// </summary>
    private static SceneObject Enemy()
    {
        // One image for both: the portrait sets what the picture object draws.
        var image = new Image();
        return new("")
        {
            new Rectangle { SizeOffset = new(0, 0) }, new CharacterPortrait { image = image },
            Skin.Of("window_shadow").From(0.5f, 0, 0, -3, 34, 6, "shadow"),
            new SceneObject("picture") { new Rectangle { AnchorMin = new(0.5f, 0), AnchorMax = new(0.5f, 0), Pivot = new(0.5f, 0), Fit = Fit.Both }, image },
        };
    }

    /// <summary>
    /// Its side of 34 is the full height of the rewards' row.
    /// </summary>
    private static SceneObject Reward() => MonsterWindow.Named(new() { image = new() }).At(0, 0, 34, 34, "");
}
