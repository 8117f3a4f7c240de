/*
 * Adds nothing of its own; chance and description come from TroubleHelper.
 */
namespace Vostle;

public sealed class BlinkHelper : TroubleHelper;
