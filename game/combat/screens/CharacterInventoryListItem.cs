using Engine;

namespace Vostle;

/// <summary>A monster's tile in a list.</summary>
public sealed class CharacterInventoryListItem : Component
{
    private CharacterInstance character;

    public void Init(CharacterInstance character, Action? on_click, Action? on_hold) => this.character = character;

    public CharacterInstance GetCharacterInstance() => character;

    public void SetActive(bool val) { }

    public void SetSelected(bool val) { }
}
