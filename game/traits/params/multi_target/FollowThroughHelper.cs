/*
 * Overrides nothing, so the answers of TraitInstanceHelper stand as they are.
 */
namespace Vostle;

public sealed class FollowThroughHelper : TraitInstanceHelper;
