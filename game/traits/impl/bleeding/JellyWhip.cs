namespace Vostle;

public sealed class JellyWhip : Bleeder<JellyWhipHelper>;
