/*
 * Brings nothing of its own; all comes from TraitInstanceHelper.
 */
namespace Vostle;

public sealed class GreedyHelper : TraitInstanceHelper;
