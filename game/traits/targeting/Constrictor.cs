/*
 * Targets and marks both come from BothEnds; nothing is added here.
 */
namespace Vostle;

public sealed class Constrictor : BothEnds;
