using System.Numerics;

namespace Engine;

public enum TouchPhase { Began, Moved, Stationary, Ended, Cancelled }

/// <summary>One finger on the screen, from its landing to the frame in which it has left. The mouse is one while its button is held.</summary>
public sealed class Touch
{
    internal bool HasLeft, WasCancelled;

    /// <summary>-1 for the mouse, fingers from 0.</summary>
    public int Id { get; internal init; }

    public Vector2 Start { get; internal init; }

    public Vector2 Position { get; internal set; }

    /// <summary>Screen pixels since the last frame.</summary>
    public Vector2 Movement { get; internal set; }

    /// <summary>How often this place has been tapped in quick succession, this time included.</summary>
    public int Taps { get; internal init; }

    public TouchPhase Phase { get; internal set; }

    internal double Landed { get; init; }
}
