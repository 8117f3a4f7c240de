/*
 * Adds nothing of its own; its behaviour is all inherited from TraitInstanceHelper.
 */
namespace Vostle;

public sealed class CoolExplosionHelper : TraitInstanceHelper;
