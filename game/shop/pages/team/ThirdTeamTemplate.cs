using Engine;

namespace Vostle;

/// <summary>The dialog that sells the third team: its flag between the two others, and under it the new team.</summary>
[Content]
public static class ThirdTeamTemplate
{
    /// <summary>How far the team stands above the front of the stage, in layout units.</summary>
    private const int feet = 7;

    public static void Register() => Templates.Register("third_team_dialog", static () =>
    {
        var (close, buy_button, shelf, description) =
            (Buttons.Stop(Icon.Close), ShopKit.Price(ButtonColor.GOLD), new SceneObject("shelf"), Text.Lines("", Align.Top));
        var flags = new SceneObject("flags") { Rectangle.Fill(), Hang("party_flag_0", 34), Hang("party_flag_1", 165), Hang("third_team_flag", 86) };
        var panel = Plates.Dialog(Ribbon.Heading("Third Team"), close).At(13, 120, 244, 214).AroundMiddle().With(
            Boards.Stage(Rectangle.At(11, 17, 222, 114), Skin.Of("team_stage"), shelf, feet, flags),
            description.At(20, 139, 204, 22, "description"), buy_button.At(57, 172, 130, 30, "buy_button"));
        var dialog = new Dialog { content = panel.Get<Rectangle>()!, blocker = new() };
        close.OnClick += dialog.Close;
        return new("")
        {
            Rectangle.Fill(), new Image { Color = Tone.Dimmer, TakesTouches = true }, new Group(), dialog, dialog.blocker,
            new ThirdTeamDialog { buy_button = buy_button, blocker = dialog.blocker, shelf = shelf, description = description },
            new SceneObject("middle") { Rectangle.Middle(PlayInterface.width, PlayInterface.height), panel },
        };
    });

    private static SceneObject Hang(string flag, float x) =>
        new(flag)
        {
            new Rectangle { AnchorMin = new(0, 1), AnchorMax = new(0, 1), Pivot = new(0, 1), Anchored = new(x, 0), Fit = Fit.Both }, Icon.Picture(flag),
        };
}
