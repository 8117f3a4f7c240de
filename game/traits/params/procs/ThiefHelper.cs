/*
 * Neither overrides nor adds anything to what TraitInstanceHelper gives.
 */
namespace Vostle;

public sealed class ThiefHelper : TraitInstanceHelper;
