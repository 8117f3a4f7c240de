/*
 * Nothing is added here; TraitInstanceHelper gives values and description alike.
 */
namespace Vostle;

public sealed class FocusHelper : TraitInstanceHelper;
