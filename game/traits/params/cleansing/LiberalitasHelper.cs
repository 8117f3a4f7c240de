/*
 * Keeps the default chance of 0.3 and cooldown of 2.
 */
namespace Vostle;

public sealed class LiberalitasHelper : CleanserHelper;
