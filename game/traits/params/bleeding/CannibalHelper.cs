namespace Vostle;

public sealed class CannibalHelper : BleederHelper;
