/*
 * An empty helper: its whole behaviour is that of TraitInstanceHelper.
 */
namespace Vostle;

public sealed class FortitudeHelper : TraitInstanceHelper;
