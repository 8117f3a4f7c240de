/*
 * Checks how callbacks are raised, how logging copes with failing output, and how the hub delivers
 * messages. Tests that listen write into one list, heard, whose content and order are then
 * compared; the host takes note of errors that a test has announced.
 */
using Engine;

namespace Tests;

public sealed class EventTests : IDisposable
{
    private readonly Host host = Host.Headless();
    private readonly List<string> heard = [];

    public void Dispose() => host.Dispose();

    [Fact]
    public void A_failing_callback_stops_nobody()
    {
        Action<string, int>? callbacks = null;
        // Raise is called on null here: an event without subscribers must not throw.
        callbacks.Raise("nobody", 0);
        callbacks += (text, n) => heard.Add(text + n);
        callbacks += (_, _) => throw new InvalidOperationException("first failure");
        callbacks += (text, n) => heard.Add(text + (n + 1));
        // Announced before the raise, since the failure is logged while the callbacks run.
        host.ExpectError("first failure");
        callbacks.Raise("a", 1);
        Assert.Equal(["a1", "a2"], heard);
    }

    [Fact]
    public void Logging_survives_a_terminal_that_is_gone()
    {
        static void Print(string message, string stack, LogKind kind) => throw new IOException("no terminal");
        var terminal = Console.Error;
        // Both ways out fail now, the console and the listener. There is no assertion: the test
        // passes if Warning returns.
        Console.SetError(new DeadTerminal());
        Log.Written += Print;
        try { Log.Warning("x"); }
        finally
        {
            // Both are shared by the whole process, so they are put back even if the warning
            // throws.
            Log.Written -= Print;
            Console.SetError(terminal);
        }
    }

    private sealed class DeadTerminal : StringWriter
    {
        public override void WriteLine(object? value) => throw new IOException("no terminal");
    }

    [Fact]
    public void Raising_allocates_nothing()
    {
        int sum = 0;
        Action<int>? callbacks = n => sum += n;
        callbacks += n => sum -= n;
        // The first raise lies outside the measurement, so what is set up only once isn't counted.
        callbacks.Raise(1);
        long before = GC.GetAllocatedBytesForCurrentThread();
        for (int i = 0; i < 100; i++) callbacks.Raise(i);
        Assert.Equal(0, GC.GetAllocatedBytesForCurrentThread() - before);
    }

    private record Message(string Text);
    private sealed record Special(string Text) : Message(Text);

    [Fact]
    public void The_hub_tells_subscribers_of_the_same_type_until_they_leave()
    {
        Action<Message> listener = message => heard.Add(message.Text);
        var first = Hub.Subscribe(listener);
        using var second = Hub.Subscribe(listener);
        Hub.Subscribe<Special>(message => heard.Add("special " + message.Text));
        // Messages go by exact type: "a" reaches the listener twice, as it is subscribed twice,
        // while "b" reaches only the subscriber of Special, although Special derives from Message.
        Hub.Publish(new Message("a"));
        Hub.Publish(new Special("b"));
        first.Dispose();
        // Leaving twice must not remove the second subscription of the same listener, so "c" is
        // still heard once.
        first.Dispose();
        Hub.Publish(new Message("c"));
        Assert.Equal(["a", "a", "special b", "c"], heard);
    }
}
