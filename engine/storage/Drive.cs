namespace Engine;

/// <summary>
/// Asks a drive that may not answer. One that was asleep takes some seconds; one that a network has lost would hold up the game for ever.
/// What it was asked then may still happen, but never beside the next question.
/// </summary>
internal sealed class Drive
{
    /// <summary>How long a question may take, and how long writing may, on a drive that has much else to write.</summary>
    public TimeSpan Patience = TimeSpan.FromSeconds(10), WritingPatience = TimeSpan.FromSeconds(30);

    private volatile Task? unanswered;

    /// <exception cref="IOException">The drive doesn't answer.</exception>
    public T Ask<T>(Func<T> question, bool isWriting = false)
    {
        if (unanswered is { IsCompleted: false }) throw Silence();
        var answer = Task.Factory.StartNew(question, CancellationToken.None, TaskCreationOptions.LongRunning, TaskScheduler.Default);
        if (Task.WaitAny([answer], isWriting ? WritingPatience : Patience) == 0) return answer.GetAwaiter().GetResult();
        unanswered = answer;
        throw Silence();
    }

    public void Ask(Action order, bool isWriting = false) => Ask(() =>
    {
        order();
        return true;
    }, isWriting);

    private static IOException Silence() => new("the drive doesn't answer");
}
