/*
 * Rests wholly on TraitInstanceHelper, with no number set here.
 */
namespace Vostle;

public sealed class HasteHelper : TraitInstanceHelper;
