using Engine;

namespace Tests;

public sealed class ReminderTests : IDisposable
{
    private readonly Host host = Host.Headless();

    public void Dispose() => host.Dispose();

    [Fact]
    public void The_last_one_due_is_shown_until_the_player_returns()
    {
        var shell = Assert.IsType<NoShell>(App.Shell);
        var now = Clock.Utc;
        Reminders.Add("late", now.AddHours(3));
        Reminders.Add("second", now.AddHours(2), "topic");
        Reminders.Add("first", now.AddHours(1));
        Reminders.Cancel(Reminders.Add("cancelled", now.AddHours(2)));
        Reminders.ShowDue(now.AddMinutes(59));
        Assert.Equal("", shell.Reminder);
        Reminders.ShowDue(now.AddHours(2));
        Assert.Equal(("second", "topic", 1), (shell.Reminder, Reminders.Shown?.Topic, Reminders.Waiting.Count));
        Reminders.CancelAll();
        Assert.Equal(("", null, 0), (shell.Reminder, Reminders.Shown, Reminders.Waiting.Count));
    }
}
