namespace Vostle;

public sealed class DeepCutHelper : BleederHelper;
