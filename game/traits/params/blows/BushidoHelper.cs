namespace Vostle;

public sealed class BushidoHelper : TraitInstanceHelper;
