/*
 * Relies on TraitInstanceHelper alone and adds no values or text.
 */
namespace Vostle;

public sealed class SavageHelper : TraitInstanceHelper;
