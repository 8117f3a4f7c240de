namespace Vostle;

/// <summary>Heals more, but only its own tribe.</summary>
public sealed class OptimizedHeal : SharedHealer
{
    protected override bool Helps(CharacterInstance member) => member.def.tribe == character.def.tribe;
}
