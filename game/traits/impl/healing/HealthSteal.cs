/*
 * Adds nothing of its own to what TraitImpl does.
 */
namespace Vostle;

public sealed class HealthSteal : TraitImpl;
