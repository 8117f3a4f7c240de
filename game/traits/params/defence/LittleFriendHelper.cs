namespace Vostle;

public sealed class LittleFriendHelper : TraitInstanceHelper;
