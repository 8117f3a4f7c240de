using Engine;

namespace Vostle;

/// <summary>The sign beside the world for a fight that goes nowhere.</summary>
[Content]
public static class StalemateReminderTemplate
{
    public static void Register() => Templates.Register("icons/stalemate_reminder", static () =>
    {
        var icon = Icon.Of("stalemate");
        var label = Text.Caption("STUCK", Align.Centre, Tone.Main);
        var button = Buttons.Holding(ButtonColor.BLUE, icon.In(0, 1, 28, 17, "icon"), label.At(0, 19, 28, 6));
        var reminder = new StalemateReminder();
        button.OnClick += reminder.Advise;
        return new("") { Rectangle.At(0, 0, 28, 31), new Group(), new ConditionalIcon { icon = icon, label = label }, reminder, button.Fill() };
    });
}
