/*
 * Takes all its figures from TroubleHelper, changing none.
 */
namespace Vostle;

public sealed class DistractionHelper : TroubleHelper;
