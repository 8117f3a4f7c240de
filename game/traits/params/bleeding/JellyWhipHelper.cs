namespace Vostle;

public sealed class JellyWhipHelper : BleederHelper;
