using System.Globalization;
using System.Numerics;
using Engine;

namespace Vostle;

/// <summary>A monster's numbers and kind on two pages, which snap to their places. A tap turns them, too.</summary>
public sealed class CharacterStatsPager : Component, IFrame, IClick, IWheel
{
    /// <summary>The share of a page's width by which it must be moved to turn.</summary>
    private const float turn_share = 0.25f;
    /// <summary>Units a second at which a page moves to its place, and the distance in units at which it counts as there.</summary>
    private const float speed = 100, tolerance = 0.01f;
    /// <summary>Seconds after a movement in which the pages don't snap.</summary>
    private const float rest = 0.5f;

    private float page_width;
    private float intertween_delay;
    private Tween quantization_tween;
    private CharacterInstance? synced_character;

    /// <summary>The labels that count up, in the order of <see cref="LevelFeast.GetNumbers"/>.</summary>
    public RollingNumber[] numbers;
    public int current_page_idx;
    public Label name_text;
    public Label tribe_text;
    /// <summary>The tribe beside the level, always in view, since traits and tributes speak of tribes.</summary>
    public Label tribe_name_text;
    public Label rarity_text;
    public Label vit_text;
    public Label str_text;
    public Label int_text;
    public Label spd_text;
    public Label fus_text;
    public Image party_icon;
    public BiomeSyncedColour empty_party_icon_color = new();
    /// <summary>The badges of parties, as a headshot has them.</summary>
    public IReadOnlyList<Sprite> party_sprites = [];
    public ScrollView view;
    /// <summary>One for each page.</summary>
    public List<Image> dots;

    private SceneObject Content => view.Content!;

    protected override void Created()
    {
        page_width = view.Get<Rectangle>()!.Width;
        empty_party_icon_color.on_change += SyncPartyIcon;
        numbers = [Rolling(vit_text, "VIT"), Rolling(str_text, "STR"), Rolling(int_text, "INT")];
        SyncDots();
    }

    private static RollingNumber Rolling(Label label, string name) => new(label, value => $"{name} \n{NumberAbbreviator.Suffix(value, 2)}");

    public void Init(CharacterInstance character)
    {
        bool is_new = character != synced_character;
        synced_character = character;
        empty_party_icon_color.Init();
        var def = character.def;
        name_text.Text = CharacterDataHelpers.GetLocalizedString(def.personality);
        tribe_text.Text = $"{CharacterDataHelpers.GetLocalizedString(def.tribe)}/{def.@class}";
        tribe_name_text.Text = def.tribe == CharacterTribe.NONE ? "" : CharacterDataHelpers.GetLocalizedString(def.tribe);
        rarity_text.Text = def.rarity.ToString();
        numbers[0].Show(character.max_hp, is_new);
        numbers[1].Show(character.str, is_new);
        numbers[2].Show(character.@int, is_new);
        str_text.Color = def.@class == CharacterClass.WARRIOR ? Tone.Bright : Tone.Main;
        int_text.Color = def.@class == CharacterClass.MAGE ? Tone.Bright : Tone.Main;
        spd_text.Text = "SPD \n" + character.atk_spd.ToString("N2", CultureInfo.InvariantCulture);
        fus_text.Text = "FUS \n" + CharacterDataHelpers.GetFusionLevelString(character, false);
        fus_text.Get<Tooltipped>()!.Init(def.rarity < CharacterRarity.EPIC
            ? "Only EPIC and better can fuse"
            : $"Fusions: {character.fusion_level}\nSTR, VIT and INT x{character.fusion_quality}");
        SyncPartyIcon();
    }

    public void SyncPartyIcon()
    {
        if (synced_character == null) return;
        bool has_badge = CharacterHeadshot.ShowParties(party_icon, party_sprites, synced_character);
        party_icon.Color = has_badge ? Rgba.White : empty_party_icon_color.GetColor();
    }

    public void Click(in PointerEvent e) => TurnTo(1 - current_page_idx);

    public void Wheel(Vector2 notches)
    {
        int page = notches.X > notches.Y ? 1 : 0;
        if (page != current_page_idx && !view.IsDragged) TurnTo(page);
    }

    public void Frame(float dt)
    {
        empty_party_icon_color.Step(dt);
        if (intertween_delay > 0) intertween_delay -= dt;
        else if (Input.Touches.Count == 0 && !quantization_tween.IsPlaying) Snap();
    }

    private void Snap()
    {
        float offset = -page_width * current_page_idx - Content.Get<Rectangle>()!.X;
        int page = current_page_idx;
        if (offset > page_width * turn_share && page == 0) page = 1;
        else if (offset < -page_width * turn_share && page > 0) page--;
        TurnTo(page);
    }

    private void TurnTo(int page)
    {
        if (page != current_page_idx)
        {
            current_page_idx = page;
            SyncDots();
            // The mouse may still rest on the number that has just been turned away.
            fus_text.Get<Tooltipped>()!.Hide();
        }
        float target = -page_width * page;
        if (MathF.Abs(Content.Get<Rectangle>()!.X - target) < tolerance) return;
        view.Velocity = default;
        view.IsElastic = false;
        quantization_tween.Kill();
        quantization_tween = Content.SlideX(target, 1).Speed(speed).Real().OnEnd(() => view.IsElastic = true);
        intertween_delay = rest;
    }

    private void SyncDots()
    {
        for (int i = 0; i < dots.Count; i++) dots[i].Color = i == current_page_idx ? Tone.Bright : Tone.Sunk;
    }
}
