using Engine;

namespace Vostle;

[Content]
public static class NotificationTemplate
{
    private const int width = 234, height = 27;

    public static void Register() => Templates.Register("notification", Build);

    /// <summary>The component that shows the banners, over the whole interface.</summary>
    public static SceneObject MakeView()
    {
        var place = Rectangle.Fill();
        return new("notifications")
        {
            place,
            new NotificationsView
            {
                achievement_banner_fab = Templates.Get("notification"), notification_container = place,
                achievement_icon = Skin.Sprite("nav_quests"), aether_icon = Skin.Sprite("icon_portal"),
            },
        };
    }

    /// <summary>A banner as high as the strip of maps; only its monster stands out at the top.</summary>
    private static SceneObject Build()
    {
        var (heading, description) = (Text.Title("", color: Tone.Bright), Text.Body());
        var (icon, monster) = (new Image(), new Image());
        var portrait = new CharacterPortrait { image = monster, trait_icon = new(), trait_outline = new() };
        var (gold, gems, tickets) = (Reward(Icon.Gold, "gold_reward"), Reward(Icon.Gems, "gem_reward"), Reward(Icon.Tickets, "ticket_reward"));
        // Beside the heading, which is always short: the line below may need the whole width.
        var rewards = new SceneObject("reward_row") { new Row { Spacing = 5, Align = Align.Right } }.At(100, 3, 109, 10).With(gold, gems, tickets);
        var window = MonsterWindow.Make(monster).At(5, -10, 38, 35, "portrait");
        window.Add(portrait);
        var inside = new SceneObject("inside") { Rectangle.Fill(2, 2, 2, 2).Clipping(), new MonsterStand(), icon.Free() };
        var frame = Skin.Well().At(8, -2, 28, 28, "slot").With(inside);
        return new("")
        {
            new Rectangle { AnchorMin = new(1, 1), AnchorMax = new(1, 1), Pivot = new(0, 1), SizeOffset = new(width, height) }, Skin.Of("banner"), new Group(),
            heading.At(48, 4, 100, 10), description.At(48, 15, 161, 10),
            window, frame, rewards,
            new Notification
            {
                achieve_clip = AudioClips.Get("achieve_clip"), heading = heading, description = description, icon = icon, icon_frame = frame,
                portrait = portrait, reward_row = rewards, gold_reward = gold, gem_reward = gems, ticket_reward = tickets,
            },
        };
    }

    private static SceneObject Reward(Image icon, string name) => Line.Of(icon, Text.Body()).Free(name);
}
