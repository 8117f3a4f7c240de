/*
 * Inherits each of its figures from TroubleHelper without an override.
 */
namespace Vostle;

public sealed class LuxuriaHelper : TroubleHelper;
