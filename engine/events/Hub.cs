namespace Engine;

/// <summary>Carries messages between parts that don't know each other.</summary>
public static class Hub
{
    private static readonly Dictionary<Type, Delegate?> subscribers = [];

    static Hub() => Host.OnReset(subscribers.Clear);

    /// <summary>Tells those who subscribed to exactly this type, before it returns.</summary>
    public static void Publish<T>(T message) => ((Action<T>?)subscribers.GetValueOrDefault(typeof(T))).Raise(message);

    /// <summary>Calls the subscriber until the token is disposed.</summary>
    public static IDisposable Subscribe<T>(Action<T> subscriber)
    {
        // A delegate of its own, so that a token takes back its own subscription and no equal one.
        Action<T> own = message => subscriber(message);
        subscribers[typeof(T)] = Delegate.Combine(subscribers.GetValueOrDefault(typeof(T)), own);
        return new Token(() => subscribers[typeof(T)] = Delegate.Remove(subscribers.GetValueOrDefault(typeof(T)), own));
    }

    private sealed class Token(Action end) : IDisposable
    {
        public void Dispose() => end();
    }
}
