/*
 * Inherits all it has from TraitInstanceHelper and changes nothing.
 */
namespace Vostle;

public sealed class GlassCannonHelper : TraitInstanceHelper;
