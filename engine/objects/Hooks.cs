namespace Engine;

/// <summary>Called in every frame. At time scale 0 with 0.</summary>
public interface IFrame { void Frame(float dt); }

/// <summary>Called in every physics step of 0.02 s of game time.</summary>
public interface IPhysics { void Step(); }

/// <summary>Called in every frame after all frame hooks and routines.</summary>
public interface ILate { void Late(float dt); }

/// <summary>True: the window is minimised or the game ends. False: it is restored. Losing focus is no pause.</summary>
public interface IAppPause { void Paused(bool paused); }

/// <summary>A fixed place among all components: 0 to 6 come before the others, <see cref="Last"/> after them.</summary>
[AttributeUsage(AttributeTargets.Class)]
public sealed class HookOrderAttribute(int place) : Attribute
{
    public const int Others = 100, Last = 1000;

    public int Place { get; } = place;
}
