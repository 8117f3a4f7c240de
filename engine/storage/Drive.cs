namespace Engine;

/// <summary>
/// Asks a drive that may never answer: one that a network has lost would hold up the game for ever.
/// What it was asked then may still happen, but never beside the next question.
/// </summary>
internal sealed class Drive
{
    /// <summary>One that was asleep, or has much else to write, may well take a minute. It must not pass for one that is lost.</summary>
    public TimeSpan Patience = TimeSpan.FromMinutes(2);

    private volatile Task unanswered = Task.CompletedTask;

    public T Ask<T>(Func<T> question)
    {
        T answer = default!;
        Ask(() => { answer = question(); });
        return answer;
    }

    /// <exception cref="IOException">The drive doesn't answer.</exception>
    public void Ask(Action question)
    {
        if (unanswered.IsCompleted)
        {
            var answer = Task.Run(question);
            if (Task.WaitAny([answer], Patience) == 0)
            {
                answer.GetAwaiter().GetResult();
                return;
            }
            lock (this) unanswered = Task.WhenAll(unanswered, answer);
        }
        throw new IOException("the drive doesn't answer");
    }
}
