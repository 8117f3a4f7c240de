using Engine;

namespace Vostle;

/// <summary>Asks who wants the back key, in order of priority, until one takes it.</summary>
public sealed class KeyEvents : Component, IFrame
{
    public void Frame(float dt) { }

    /// <summary>The listener answers false to take the key. Low priorities come first.</summary>
    public void AddListener(Key key, Func<bool> listener, float priority) { }

    public void RemoveListener(Key key, Func<bool> listener, float priority) { }
}
