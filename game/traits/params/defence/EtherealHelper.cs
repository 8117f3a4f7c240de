namespace Vostle;

public sealed class EtherealHelper : TraitInstanceHelper;
