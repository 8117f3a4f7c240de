/*
 * Takes values and text from TraitInstanceHelper, with none added.
 */
namespace Vostle;

public sealed class HardenHelper : TraitInstanceHelper;
