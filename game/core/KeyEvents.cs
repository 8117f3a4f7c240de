using Engine;

namespace Vostle;

/// <summary>Asks who wants the back key, in order of priority, until one takes it.</summary>
public sealed class KeyEvents : Component, IFrame
{
    private readonly Dictionary<Key, SortedMultiDictionary<float, Func<bool>>> events = new() { [Key.Escape] = new() };

    /// <summary>Somebody took the back key in this frame, so it means nothing else.</summary>
    public bool was_back_taken { get; private set; }

    public void Frame(float dt)
    {
        was_back_taken = false;
        if (Keys.Down(Key.Escape)) ProcessEvent(Key.Escape);
    }

    /// <summary>The listener answers false to take the key. Under one priority the newest is asked first.</summary>
    public void AddListener(Key key, Func<bool> listener, float priority) => events[key].Add(priority, listener);

    public void RemoveListener(Key key, Func<bool> listener, float priority) => events[key].Remove(priority, listener);

    public void ProcessEvent(Key key)
    {
        var listeners = events[key].GetValues();
        for (int i = listeners.Count - 1; i >= 0; i--)
            if (!Asked(listeners[i]))
            {
                was_back_taken = true;
                return;
            }
    }

    /// <summary>The key has done something, but the others are still asked.</summary>
    public void NoteBackPress() => was_back_taken = true;

    private static bool Asked(Func<bool> listener)
    {
        try { return listener(); }
        catch (Exception e)
        {
            Log.Error(e);
            return true;
        }
    }
}
