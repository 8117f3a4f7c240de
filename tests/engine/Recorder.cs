/*
 * Adds a line of its name and the moment to the given list at each hook, so a test can compare the
 * order of calls across several objects.
 */
using Engine;

namespace Tests;

/// <summary>Writes down its moments, in a list that a whole scene shares.</summary>
internal class Recorder(string name, List<string> notes) : Component, IFrame, IPhysics, ILate
{
    /// <summary>
    /// Runs after the frame note is written, so whatever it causes at once is noted behind that
    /// line.
    /// </summary>
    public Action<Recorder>? AtFrame;

    protected override void Created() => notes.Add(name + " created");
    protected override void TurnedOn() => notes.Add(name + " on");
    protected override void Started() => notes.Add(name + " started");
    protected override void TurnedOff() => notes.Add(name + " off");
    protected override void Destroyed() => notes.Add(name + " destroyed");
    public void Step() => notes.Add(name + " step");
    public void Late(float dt) => notes.Add(name + " late");

    public void Frame(float dt)
    {
        notes.Add(name + " frame");
        AtFrame?.Invoke(this);
    }
}

/// <summary>
/// Differs from its base only in hook order, so its place in the shared list shows what the order
/// does.
/// </summary>
[HookOrder(1)]
internal sealed class EarlyRecorder(string name, List<string> notes) : Recorder(name, notes);
