/*
 * Adds nothing to TraitInstanceHelper, which gives all the answers.
 */
namespace Vostle;

public sealed class HealerHelper : TraitInstanceHelper;
