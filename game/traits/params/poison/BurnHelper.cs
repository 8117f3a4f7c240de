/*
 * Changes none of what TraitInstanceHelper gives, and adds nothing.
 */
namespace Vostle;

public sealed class BurnHelper : TraitInstanceHelper;
