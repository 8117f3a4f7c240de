/*
 * Defines a trait type that relies on TraitImpl's defaults.
 */
namespace Vostle;

public sealed class WallOfSound : TraitImpl;
