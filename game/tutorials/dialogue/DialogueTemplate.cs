using Engine;

namespace Vostle;

[Content]
public static class DialogueTemplate
{
    internal const int order = 15;
    private const int width = 258, margin = 5;

    public static void Register()
    {
        Templates.Register("tutorial_message", Bubble);
        Templates.Register("tutorial_message_top", Bubble);
    }

    /// <summary>The canvas of all bubbles. It is one of its own: bubbles stay bright and can be tapped while all else is dimmed or shut.</summary>
    public static SceneObject MakeCanvas()
    {
        var (top, bottom) = (Line(1, -margin).Named("top_container"), Line(0, margin).Named("bottom_container"));
        return new("dialogue")
        {
            new Rectangle(), new Canvas { Order = order }, new CanvasController(), top, bottom,
            new TutorialDialogue
            {
                tutorial_message_fab = Templates.Get("tutorial_message"), tutorial_message_top_fab = Templates.Get("tutorial_message_top"),
                top_container = top, bottom_container = bottom,
                normal_character_spr = Skin.Sprite("guide_calm"), happy_character_spr = Skin.Sprite("guide_happy"),
                unmasked_character_spr = Skin.Sprite("guide_unmasked"),
            },
        };
    }

    /// <summary>A line along the screen's edge, from which the bubbles stand inwards.</summary>
    private static SceneObject Line(int edge, int y) => new("")
    {
        new Rectangle { AnchorMin = new(0.5f, edge), AnchorMax = new(0.5f, edge), Pivot = new(0.5f, edge), Anchored = new(0, y), SizeOffset = new(width, 0) },
    };

    private static SceneObject Bubble()
    {
        var text = Text.OnPaper();
        var (more, countdown) = (Icon.Of("continue"), Icon.Of("countdown"));
        var more_mark = Mark(more, "continue_indicator");
        more_mark.Add(new Nodding());
        return new("")
        {
            new Rectangle { SizeOffset = new(width, 0), Fit = Fit.Height }, Skin.Paper(), new Group(), new Column { Insets = new(10, 7, 22, 6) },
            new TutorialDialogueMessage { text = text, continue_indicator = more_mark, countdown = countdown },
            new SceneObject("text")
            {
                new Rectangle { AnchorMin = new(0, 1), AnchorMax = new(1, 1), Fit = Fit.Height }, text, more_mark, Mark(countdown, "countdown"),
            },
        };
    }

    private static SceneObject Mark(Image picture, string name) => new(name, active: false)
    {
        new Rectangle { Pivot = new(0, 0.15f), Fit = Fit.Both }, picture,
    };
}
