namespace Engine;

/// <summary>A request on its way. A routine can wait for it.</summary>
public sealed class WebCall : IPending
{
    public bool IsOver => Answer != null;

    /// <summary>None until it is over.</summary>
    public WebAnswer? Answer { get; internal set; }
}
