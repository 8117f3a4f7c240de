using Engine;

namespace Vostle;

/// <summary>The air around a rare monster.</summary>
public sealed class RarityFx : Component
{
    public IReadOnlyList<Sprite> rare_frames = [];
    public IReadOnlyList<Sprite> epic_frames = [];
    public IReadOnlyList<Sprite> legendary_frames = [];
    public IReadOnlyList<Sprite> master_frames_fg = [];
    public IReadOnlyList<Sprite> master_frames_bg = [];
    /// <summary>Behind the body. Its template gives it the frames of a legendary one.</summary>
    public AnimatedSprite animated_sprite_bg;
    public AnimatedSprite animated_sprite_fg;

    public void Init(WorldCharacter character)
    {
        var rarity = character.instance.def.rarity;
        if (rarity is CharacterRarity.NONE or CharacterRarity.COMMON) return;
        animated_sprite_fg.frames = rarity switch
        {
            CharacterRarity.RARE => rare_frames,
            CharacterRarity.EPIC => epic_frames,
            CharacterRarity.LEGENDARY => legendary_frames,
            _ => master_frames_fg,
        };
        // Neighbours of one rarity would else pulse as one.
        int idx = EngineRandom.Range(0, animated_sprite_fg.frames.Count);
        Play(animated_sprite_fg, idx);
        if (rarity < CharacterRarity.LEGENDARY) return;
        if (rarity == CharacterRarity.MASTER) animated_sprite_bg.frames = master_frames_bg;
        Play(animated_sprite_bg, idx);
    }

    private static void Play(AnimatedSprite sprite, int idx)
    {
        sprite.Owner.Active = true;
        sprite.Play();
        sprite.SetFrameIdx(idx);
    }

    /// <summary>It stays around its body, whoever else stands before or behind.</summary>
    public void SetOrder(int order) =>
        animated_sprite_bg.Get<SpriteRenderer>()!.Order = animated_sprite_fg.Get<SpriteRenderer>()!.Order = order;
}
