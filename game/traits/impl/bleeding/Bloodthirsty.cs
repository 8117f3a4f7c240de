namespace Vostle;

public sealed class Bloodthirsty : Bleeder<BloodthirstyHelper>;
