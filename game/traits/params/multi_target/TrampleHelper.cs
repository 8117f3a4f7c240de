/*
 * Has only what TraitInstanceHelper gives; no number is set here.
 */
namespace Vostle;

public sealed class TrampleHelper : TraitInstanceHelper;
