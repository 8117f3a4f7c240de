/*
 * Nothing is overridden, so TraitInstanceHelper decides all the values.
 */
namespace Vostle;

public sealed class ConnoisseurHelper : TraitInstanceHelper;
