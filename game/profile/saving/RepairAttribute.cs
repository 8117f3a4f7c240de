namespace Vostle;

/// <summary>On a method of <see cref="ProfileRepairs"/> that makes a feature's own records playable.</summary>
[AttributeUsage(AttributeTargets.Method)]
internal sealed class RepairAttribute : Attribute;
