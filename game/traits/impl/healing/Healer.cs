namespace Vostle;

/// <summary>Heals whoever needs it most in front.</summary>
public sealed class Healer : SharedHealer;
