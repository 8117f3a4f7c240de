/*
 * Only inherits: its values and text are those of TraitInstanceHelper.
 */
namespace Vostle;

public sealed class InfernoHelper : TraitInstanceHelper;
