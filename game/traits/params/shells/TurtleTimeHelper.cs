namespace Vostle;

public sealed class TurtleTimeHelper : TraitInstanceHelper;
