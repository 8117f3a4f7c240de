namespace Vostle;

public sealed class SadistHelper : BleederHelper;
