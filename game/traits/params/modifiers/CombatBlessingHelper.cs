/*
 * Sets no values here and leaves everything to TraitInstanceHelper.
 */
namespace Vostle;

public sealed class CombatBlessingHelper : TraitInstanceHelper;
