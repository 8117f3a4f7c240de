/*
 * Reviver that stops after one revival, unless that one was abandoned.
 */
namespace Vostle;

/// <summary>Revives one teammate.</summary>
public sealed class Necromancer : Reviver
{
    protected override bool IsCertain => false;

    protected override bool WillRevive() => num_procs == 0;
}
