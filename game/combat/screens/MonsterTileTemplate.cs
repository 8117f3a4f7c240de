/*
 * Builds the list tile under the name "inventory_item" by hand. Build makes the parts first,
 * because the same objects are needed twice: as references in the portrait, headshot and list item
 * components, and as children with a place in the tile. A part that is only referenced would have
 * no place, and one that is only placed couldn't be reached by those components.
 */
using Engine;

namespace Vostle;

/// <summary>A monster in a list, 115 x 42: which one it is, what it can do, and whether it can be spared.</summary>
[Content]
public static class MonsterTileTemplate
{
    /// <summary>The badges of parties, in the order of <see cref="PartyIDHelpers.ToIdx"/>.</summary>
    private static readonly int[] badges = [1, 2, 4, 3, 5, 6, 7];

    /// <summary>
    /// A sprite's position in this list must fit the party's index, not the number in its name:
    /// index 2 gives party_badge_4. The list is built anew at each access, so keep the result when
    /// it is needed often.
    /// </summary>
    public static IReadOnlyList<Sprite> PartyBadges => [.. badges.Select(badge => Skin.Sprite($"party_badge_{badge}"))];

    public static void Register() => Templates.Register("inventory_item", Build);

    private static SceneObject Build()
    {
        var (picture, level, card) = (new Image(), Text.Body("", color: Tone.Bright), Skin.Card());
        var (traits, core) = TraitStrip.Make();
        var (party, fusion, padlock) = (new Image(), Icon.Of("fus"), Icon.Lock);
        // Above the first row the name would cover the title.
        var portrait = new CharacterPortrait { image = picture, name_side = VerticalAlignment.BOTTOM };
        var headshot = new CharacterHeadshot
        {
            portrait = portrait, level_text = level, trait_icon_list = traits,
            party_icon = party, party_icon_sprites = PartyBadges, fusion_icon = fusion, lock_icon = padlock,
        };
        var (button, hold) = (new QVButton { dim_children = false }, new LongTouchListener());
        var (new_label, chosen, touch) = (NewSign(), Chosen(), TouchRing.Make());
        // The places are tuned to 115 x 42: the core ends at 46 + 16 = 62, just before the traits
        // at 63, which end at 114. The fusion sign and the party badge have the same rectangle, so
        // they would overlap if both were shown.
        return new("")
        {
            Rectangle.At(0, 0, 115, 42), card, button, touch, hold, headshot,
            new CharacterInventoryListItem
            {
                card = card, button = button, headshot = headshot, new_label = new_label, selection_indicator = chosen, long_touch_listener = hold,
            },
            MonsterWindow.Named(portrait).At(2, 4, 42, 36, "portrait"),
            level.At(47, 5, 50, 8, "level"),
            padlock.In(101, 3, 12, 11, "lock"),
            core.At(46, 13, 16, 16), fusion.In(45, 30, 18, 11, "fusion"), party.In(45, 30, 18, 11, "party"), traits.At(63, 13, 51, 28, "traits"),
            new_label, touch.ring, chosen,
        };
    }

    private static SceneObject NewSign() => new("new")
    {
        Rectangle.At(1, 32, 21, 9), Skin.Of("ribbon_master"), Text.Caption("NEW", Align.Centre, Tone.Main).Fill(),
    };

    /// <summary>
    /// Starts inactive, and the list item gets it as its selection_indicator. The tick is anchored
    /// to a corner, so it keeps its distance from there at another tile size.
    /// </summary>
    private static SceneObject Chosen() => new SceneObject("chosen", active: false)
    {
        Rectangle.Fill(-1, -1, -1, -1), Skin.Ring(),
        new SceneObject("tick")
        {
            new Rectangle { AnchorMin = new(1, 1), AnchorMax = new(1, 1), Anchored = new(-7, -5), SizeOffset = new(16, 14) },
            Skin.Of("button_green_pressed"), Icon.Of("check").In(0, 0, 16, 14),
        },
    }.AroundMiddle();
}
