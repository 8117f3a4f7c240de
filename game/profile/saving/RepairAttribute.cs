namespace Vostle;

/// <summary>On a method of <see cref="ProfileRepairs"/> that makes a feature's own records playable.</summary>
/// <param name="is_quiet">What it changes is no loss, and nobody is told.</param>
[AttributeUsage(AttributeTargets.Method)]
internal sealed class RepairAttribute(bool is_quiet = false) : Attribute
{
    public readonly bool is_quiet = is_quiet;
}
