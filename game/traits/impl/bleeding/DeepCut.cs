namespace Vostle;

public sealed class DeepCut : Bleeder<DeepCutHelper>;
