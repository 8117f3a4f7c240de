/*
 * Draws all its values from TraitInstanceHelper and sets none here.
 */
namespace Vostle;

public sealed class SpotterHelper : TraitInstanceHelper;
