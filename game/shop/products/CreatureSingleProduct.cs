using Engine;

namespace Vostle;

public sealed class CreatureSingleProduct(string id, string category, CharacterPersonality character) : BaseProduct(id, category)
{
    public readonly CharacterPersonality character = character;

    public CharacterPersonality GetCharacter() => character;

    public Sprite? GetAbilitySprite() => TraitHelpers.GetIcon(CharacterDefStore.Get(character).ability);

    public Sprite? GetCharacterSprite() => CharacterDataHelpers.GetSprite(character, 0);

    public override void Fulfill() => GiveMonsters([character], 1);
}
