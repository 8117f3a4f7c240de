/*
 * Adds no figures of its own to those of TraitInstanceHelper.
 */
namespace Vostle;

public sealed class PreemptiveStrikeHelper : TraitInstanceHelper;
