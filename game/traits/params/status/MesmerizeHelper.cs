/*
 * Leaves each number and text to TroubleHelper, overriding none of them.
 */
namespace Vostle;

public sealed class MesmerizeHelper : TroubleHelper;
