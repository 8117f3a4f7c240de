using Engine;

namespace Vostle;

[Content]
public static class TooltipTemplate
{
    public static void Register()
    {
        var bubble = Templates.Register("tooltip", Build);
        Templates.Register("hud/upper/tooltip_host", () => new("") { new TooltipHost { tooltip_fab = bubble } });
    }

    private static SceneObject Build()
    {
        var text = Text.OnPaper();
        text.Wraps = false;
        return new("")
        {
            new Rectangle { Fit = Fit.Both }, Skin.Paper(), new Column { Insets = new(8, 6, 8, 7) }, new Group { Alpha = 0, TakesTouches = false },
            new Tooltip { text = text }, text.Free("text"),
        };
    }
}
