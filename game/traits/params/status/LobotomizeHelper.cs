namespace Vostle;

public sealed class LobotomizeHelper : TraitInstanceHelper;
