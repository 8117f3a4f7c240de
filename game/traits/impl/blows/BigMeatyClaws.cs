namespace Vostle;

public sealed class BigMeatyClaws : TraitImpl;
