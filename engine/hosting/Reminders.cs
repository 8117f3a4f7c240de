namespace Engine;

/// <summary>Says something to a player who has minimised the game: its entry among the running programs shows the text and asks for attention.</summary>
public static class Reminders
{
    private static readonly List<Reminder> waiting = [];
    private static int lastId;

    static Reminders() => Host.OnReset(() =>
    {
        waiting.Clear();
        (lastId, Shown) = (0, null);
    });

    public static IReadOnlyList<Reminder> Waiting => waiting;

    /// <summary>What has asked for attention last, until it is taken back.</summary>
    public static Reminder? Shown { get; private set; }

    /// <param name="topic">Not shown: for whoever asks later what called the player back.</param>
    public static int Add(string text, DateTime due, string topic = "")
    {
        waiting.Add(new(++lastId, text, due, topic));
        return lastId;
    }

    public static void Cancel(int id) => waiting.RemoveAll(reminder => reminder.Id == id);

    /// <summary>Takes back all reminders, also the one that is shown.</summary>
    public static void CancelAll()
    {
        waiting.Clear();
        Shown = null;
        App.Shell.Remind("");
    }

    /// <summary>Shows what is due; of several, the one that came last.</summary>
    internal static void ShowDue(DateTime now)
    {
        if (waiting.Where(reminder => reminder.Due <= now).MaxBy(static reminder => reminder.Due) is not { } last) return;
        waiting.RemoveAll(reminder => reminder.Due <= now);
        Shown = last;
        App.Shell.Remind(last.Text);
    }
}

/// <param name="Due">In universal time.</param>
public sealed record Reminder(int Id, string Text, DateTime Due, string Topic);
