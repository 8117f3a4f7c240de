namespace Vostle;

/// <summary>On a saved field that older saves lack, though they have the same version. Without it, they would pass for damaged.</summary>
[AttributeUsage(AttributeTargets.Field)]
internal sealed class AddedLaterAttribute : Attribute;
