namespace Vostle;

public sealed class Cannibal : Bleeder<CannibalHelper>;
