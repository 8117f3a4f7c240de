/*
 * Keeps what TraitInstanceHelper gives, with no values of its own.
 */
namespace Vostle;

public sealed class SirenHelper : TraitInstanceHelper;
