namespace Vostle;

public sealed class Liberalitas : TraitImpl;
