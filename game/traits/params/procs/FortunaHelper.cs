/*
 * Gives no numbers here; what it has comes from TraitInstanceHelper.
 */
namespace Vostle;

public sealed class FortunaHelper : TraitInstanceHelper;
