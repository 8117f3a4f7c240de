/*
 * Leaves its values and description just as TraitInstanceHelper has them.
 */
namespace Vostle;

public sealed class OptimizedSpotterHelper : TraitInstanceHelper;
