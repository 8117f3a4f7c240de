namespace Vostle;

public sealed class Cleave : Bleeder<CleaveHelper>;
