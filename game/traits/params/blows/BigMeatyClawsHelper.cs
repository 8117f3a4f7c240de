namespace Vostle;

public sealed class BigMeatyClawsHelper : TraitInstanceHelper;
