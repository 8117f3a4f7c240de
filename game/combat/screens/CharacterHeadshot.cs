using Engine;

namespace Vostle;

/// <summary>A monster with its level, life and traits, and small signs for what it is needed for.</summary>
public sealed partial class CharacterHeadshot : Component, IFrame
{
    private static readonly Rgba default_slot_color = Rgba.Bytes(225, 161, 113);

    private float shown_life = -1;

    public CharacterPortrait portrait;
    public Label level_text;
    public ProgressBar? health_bar;
    public TraitIconList? trait_icon_list;
    public CharacterInstance? last_synced_character;

    public void Sync(CharacterInstance character, Rgba? trait_slot_color_override = null, Rgba? core_trait_slot_color_override = null)
    {
        portrait.Init(character, false);
        level_text.Text = $"LVL {character.level}";
        last_synced_character = character;
        SyncLife();
        trait_icon_list.OrNone()?.Init(
            character.GetTraitsAndAbility(), character, trait_slot_color_override ?? default_slot_color, core_trait_slot_color_override ?? default_slot_color);
        SyncPartyIcon();
        SyncFusionIcon();
        SyncCycledIcons();
        SyncLockIcon();
    }

    /// <summary>Shows the health. A dummy has none to lose, so its bar is full.</summary>
    public void SyncLife()
    {
        if (!health_bar.Exists() || last_synced_character is not { } character) return;
        float life = character.max_hp > 0 ? Math.Clamp((float)character.hp / character.max_hp, 0, 1) : 1;
        if (life != shown_life) health_bar.SetProgress(shown_life = life);
    }

    public void Frame(float dt)
    {
        SyncLife();
        SyncLockIcon();
        CycleIcons(dt);
    }
}
