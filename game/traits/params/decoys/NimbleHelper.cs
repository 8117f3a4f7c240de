/*
 * Adds nothing of its own; TraitInstanceHelper gives all the answers.
 */
namespace Vostle;

public sealed class NimbleHelper : TraitInstanceHelper;
