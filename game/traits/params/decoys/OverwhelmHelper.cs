/*
 * Has no numbers of its own and relies on TraitInstanceHelper.
 */
namespace Vostle;

public sealed class OverwhelmHelper : TraitInstanceHelper;
