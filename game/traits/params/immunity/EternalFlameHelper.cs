/*
 * Leaves all behaviour to TraitInstanceHelper and adds no numbers.
 */
namespace Vostle;

public sealed class EternalFlameHelper : TraitInstanceHelper;
