using Engine;

namespace Vostle;

/// <summary>A place for a monster that was found while the player was away.</summary>
public sealed class FoundListItem : Component, IClick
{
    private bool is_locked;

    public CharacterPortrait character_image;
    public Label no_room_text;
    public Image lock_icon;

    public void Init(CharacterInstance character)
    {
        Show(character_image.Owner);
        character_image.Init(character.def_id, false, 0);
    }

    /// <summary>For a formation that was found while away, which doesn't happen so far.</summary>
    public void Init(FormationInstance formation)
    {
        Show(character_image.Owner);
        character_image.image.Sprite = FormationHelpers.GetSprite(formation.GetDef());
        character_image.image.SetNativeSize();
    }

    public void InitOverflow() => Show(no_room_text.Owner);

    public void InitEmpty() => Show(null);

    public void InitLocked()
    {
        is_locked = true;
        Show(lock_icon.Owner);
    }

    private void Show(SceneObject? shown)
    {
        foreach (var part in (SceneObject[])[character_image.Owner, no_room_text.Owner, lock_icon.Owner]) part.Active = part == shown;
    }

    /// <summary>A locked place tells that more of them come with the barracks.</summary>
    public void Click(in PointerEvent e)
    {
        if (is_locked) LockTracker.Tell(BuildingID.BARRACKS, 0, this);
    }
}
