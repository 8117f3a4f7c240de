using Engine;

namespace Vostle;

/// <summary>The sign beside the world that a fight goes nowhere. A tap on it says what helps.</summary>
[Content]
public static class StalemateReminderTemplate
{
    private const double read_for = 7;

    public static void Register() => Templates.Register("icons/stalemate_reminder", static () =>
    {
        var icon = Icon.Of("stalemate");
        var label = Text.Caption("STUCK", Align.Centre, Tone.Main);
        var button = Buttons.Holding(ButtonColor.BLUE, icon.In(0, 1, 28, 17, "icon"), label.At(0, 19, 28, 6));
        button.OnClick += static () => VostleUtil.GetPlayScene()!.dialogue.MaybeSay("This fight drags on. HOME brings your team back and heals everybody. Then level up and try again!", read_for, true);
        return new("") { Rectangle.At(0, 0, 28, 31), new Group(), new ConditionalIcon { icon = icon, label = label }, button.Fill() };
    });
}
