namespace Vostle;

public sealed class BloodthirstyHelper : BleederHelper;
