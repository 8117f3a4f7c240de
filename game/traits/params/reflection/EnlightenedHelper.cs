/*
 * Has nothing beyond TraitInstanceHelper, neither numbers nor description.
 */
namespace Vostle;

public sealed class EnlightenedHelper : TraitInstanceHelper;
