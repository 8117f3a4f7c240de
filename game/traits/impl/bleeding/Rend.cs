/*
 * Bleeds by Bleeder's plain roll, with the chance from RendHelper.
 */
namespace Vostle;

public sealed class Rend : Bleeder<RendHelper>;
