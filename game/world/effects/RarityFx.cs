using Engine;

namespace Vostle;

/// <summary>The glow of a rare monster, before and behind it. Common ones have none.</summary>
public sealed class RarityFx : Component, ILate
{
    private WorldCharacter? character;

    public IReadOnlyList<Sprite> rare_frames = [];
    public IReadOnlyList<Sprite> epic_frames = [];
    public IReadOnlyList<Sprite> legendary_frames = [];
    public IReadOnlyList<Sprite> master_frames_fg = [];
    public IReadOnlyList<Sprite> master_frames_bg = [];
    public AnimatedSprite animated_sprite_bg;
    public AnimatedSprite animated_sprite_fg;

    public void Init(WorldCharacter character)
    {
        this.character = character;
        switch (CharacterDefStore.Get(character.instance.def_id).rarity)
        {
            case CharacterRarity.RARE: Play(rare_frames); break;
            case CharacterRarity.EPIC: Play(epic_frames); break;
            case CharacterRarity.LEGENDARY: Play(legendary_frames, animated_sprite_bg.frames); break;
            case CharacterRarity.MASTER: Play(master_frames_fg, master_frames_bg); break;
            default: Enabled = false; break;
        }
    }

    /// <summary>Starts the glow at a random frame, so that a whole party doesn't flicker as one.</summary>
    private void Play(IReadOnlyList<Sprite> fg, IReadOnlyList<Sprite>? bg = null)
    {
        int idx = EngineRandom.Range(0, fg.Count);
        Play(animated_sprite_fg, fg, idx);
        if (bg != null) Play(animated_sprite_bg, bg, idx);
    }

    private static void Play(AnimatedSprite sprite, IReadOnlyList<Sprite> frames, int idx)
    {
        sprite.Owner.Active = true;
        sprite.frames = frames;
        sprite.Play();
        sprite.SetFrameIdx(idx);
    }

    /// <summary>The glow stays with its monster when that steps behind another, turns invisible, comes or goes.</summary>
    public void Late(float dt)
    {
        if (!character.Exists()) return;
        Follow(animated_sprite_fg.Get<SpriteRenderer>()!, character);
        Follow(animated_sprite_bg.Get<SpriteRenderer>()!, character);
    }

    private static void Follow(SpriteRenderer glow, WorldCharacter character) =>
        (glow.Order, glow.Color) = (character.character_renderer.Order, Rgba.White.Fade(character.Presence));
}
