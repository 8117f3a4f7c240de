/*
 * Takes its numbers and description from CleanserHelper, and changes nothing.
 */
namespace Vostle;

public sealed class LastSupperHelper : CleanserHelper;
