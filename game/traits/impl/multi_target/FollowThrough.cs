namespace Vostle;

public sealed class FollowThrough : TraitImpl;
