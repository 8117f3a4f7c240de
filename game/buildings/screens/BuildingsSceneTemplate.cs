/*
 * Builds the buildings screen: a sideways list that CardStops brings to rest at cards, and two
 * buttons that page through it. Build makes the shared parts first, then hands the same objects to
 * the tree and to BuildingsScene, which connects the clicks. ShowsWith and ShowsAfterStart fade
 * the buttons in Late, one by the arrow's opacity, the other by how far the list has moved.
 */
using Engine;

namespace Vostle;

[Content]
public static class BuildingsSceneTemplate
{
    public static void Register() => Templates.Register("buildings_scene", Build);

    private static SceneObject Build()
    {
        var list = Lists.Right();
        list.Content!.Get<Row>()!.Insets = new(3, 3, 3, 3);
        var container = list.Content.Get<Rectangle>()!;
        // One step is a card's width plus the row's gap, so a changed spacing carries over to the
        // stops.
        var stops = new CardStops { pitch = BuildingCardTemplate.width + list.Content.Get<Row>()!.Spacing, peek = 10 };
        // CardStops turns the wheel into whole cards, so the list must not scroll by it as well.
        list.WheelSensitivity = 0;
        // CardStops looks for the ScrollView on its own object, so it has to sit on the list's.
        list.Owner.Add(stops);
        var (back_button, next_button, arrow, group) = (Buttons.Main(Icon.Of("previous")), Buttons.Main(Icon.Of("next")), new Image(), new Group { Alpha = 0 });
        var scroll_arrow = new ScrollArrow { direction = Direction.RIGHT };
        return new("")
        {
            Rectangle.Fill(), new FabScene(),
            new BuildingsScene
            {
                building_list_item_fab = Templates.Get("building_list_item"), scroll_arrow = scroll_arrow, back_button = back_button, next_button = next_button,
                container = container, stops = stops,
            },
            list.At(8, 198, 254, 192),
            new SceneObject("scroll_arrow")
            {
                Rectangle.At(257, 332, 0, 0), arrow, scroll_arrow,
                new SceneObject("more") { Rectangle.Middle(17, 28), group, new ShowsWith { other = arrow }, next_button.Fill() },
            },
            new SceneObject("less") { Rectangle.At(5, 318, 17, 28), new Group { Alpha = 0 }, new ShowsAfterStart { list = container }, back_button.Fill() },
        };
    }
}

/// <summary>Shows its object while another picture is visible.</summary>
public sealed class ShowsWith : Component, ILate
{
    private const float faint = 0.3f;

    public Image other;

    public void Late(float dt)
    {
        var group = Get<Group>()!;
        // An arrow opacity of 0.15 gives 0.5, and from 0.3 on the group is full and takes touches.
        group.Alpha = MathF.Min(1, other.Color.A / faint);
        group.TakesTouches = group.Alpha >= 1;
    }
}

/// <summary>Shows its object once a list has been scrolled away from its beginning.</summary>
public sealed class ShowsAfterStart : Component, ILate
{
    private const float far = 40;

    public Rectangle list;

    public void Late(float dt)
    {
        var group = Get<Group>()!;
        // X falls below 0 as the list scrolls: -20 gives 0.5, -40 gives 1, and a list pulled past
        // its start stays at 0.
        group.Alpha = Math.Clamp(-list.X / far, 0, 1);
        group.TakesTouches = group.Alpha >= 1;
    }
}
