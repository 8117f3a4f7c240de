/*
 * Bleeds by Bleeder's plain roll, with the chance from GoreHelper.
 */
namespace Vostle;

public sealed class Gore : Bleeder<GoreHelper>;
