/*
 * Takes everything from TraitInstanceHelper and sets no values here.
 */
namespace Vostle;

public sealed class NeurotoxicHelper : TraitInstanceHelper;
