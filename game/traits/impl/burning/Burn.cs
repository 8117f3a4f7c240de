namespace Vostle;

/// <summary>Sets on fire whom it hits.</summary>
public sealed class Burn : Arsonist
{
    protected override List<WorldCharacter> GetVictims(CharacterInstance target) => world.GetWorldCharacter(target.id) is { } victim ? [victim] : [];
}
