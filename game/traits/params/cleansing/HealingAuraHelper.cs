/*
 * Leaves everything to TraitInstanceHelper and adds no figures.
 */
namespace Vostle;

public sealed class HealingAuraHelper : TraitInstanceHelper;
