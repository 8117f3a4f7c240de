/*
 * Has no members of its own beyond those of TraitInstanceHelper.
 */
namespace Vostle;

public sealed class PiercingHelper : TraitInstanceHelper;
