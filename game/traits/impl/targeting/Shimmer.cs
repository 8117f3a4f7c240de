/*
 * Defines a trait type that takes over TraitImpl's behaviour as is.
 */
namespace Vostle;

public sealed class Shimmer : TraitImpl;
