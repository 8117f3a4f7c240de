/*
 * Bleeds by Bleeder's plain roll, with the chance from SadistHelper.
 */
namespace Vostle;

public sealed class Sadist : Bleeder<SadistHelper>;
