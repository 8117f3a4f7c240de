using Engine;

namespace Vostle;

/// <summary>One state of a <see cref="StateMachine"/>, on an object of its own that goes with it.</summary>
public abstract class State : Component;
