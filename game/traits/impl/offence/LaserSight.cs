namespace Vostle;

public sealed class LaserSight : TraitImpl;
