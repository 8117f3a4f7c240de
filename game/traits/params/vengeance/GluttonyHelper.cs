/*
 * Overrides nothing, so what it answers comes from TraitInstanceHelper.
 */
namespace Vostle;

public sealed class GluttonyHelper : TraitInstanceHelper;
