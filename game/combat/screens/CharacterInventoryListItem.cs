/*
 * A tile that can be used again for another monster. Created hooks up the events once, and Init
 * then swaps the monster and the two actions, which the handlers read at the moment of the click
 * or hold. Frame takes off the "new" label when its time is over and steps the biome colours,
 * whose changes repaint the headshot.
 */
using Engine;

namespace Vostle;

/// <summary>A monster's tile in a list.</summary>
public sealed class CharacterInventoryListItem : Component, IFrame
{
    /// <summary>
    /// Seconds for which a monster counts as new after it was first seen.
    /// </summary>
    private const double new_for = 120;

    private static readonly Rgba dull = new(0.5f, 0.5f, 0.5f);

    private bool is_active;
    private Action? on_click;
    private Action? on_hold;
    private CharacterInstance character;

    /// <summary>The card behind the tile. Its upper edge shows the rarity.</summary>
    public Image card;
    public QVButton button;
    public CharacterHeadshot headshot;
    public SceneObject new_label;
    public BiomeSyncedColour override_slot_color = new();
    public BiomeSyncedColour override_core_slot_color = new();
    public SceneObject selection_indicator;
    public LongTouchListener long_touch_listener;

    protected override void Created()
    {
        // Hooked here and not in Init, which may run many times on one tile and would add the
        // handlers again.
        override_slot_color.on_change += SyncHeadshot;
        override_core_slot_color.on_change += SyncHeadshot;
        button.OnClick += () => on_click.Raise();
        long_touch_listener.AddListener(() => on_hold.Raise());
    }

    public void Init(CharacterInstance character, Action? on_click, Action? on_hold)
    {
        (this.character, this.on_click, this.on_hold) = (character, on_click, on_hold);
        // Lists that are made anew show other monsters on the same tiles.
        button.Meaning = character;
        override_slot_color.Init();
        override_core_slot_color.Init();
        SyncHeadshot();
        card.Sprite = Skin.Sprite(Skin.CardName(character.def.rarity));
        SyncNew();
        SetActive(true);
        SetSelected(false);
    }

    private void SyncHeadshot()
    {
        // A colour may change before the tile has a monster.
        if (character != null) headshot.Sync(character, override_slot_color.GetColor(), override_core_slot_color.GetColor());
    }

    /// <summary>
    /// A monster first seen at second 1000 has the label until just before 1120.
    /// </summary>
    private void SyncNew() => new_label.Active = character.first_seen_time > QVTime.instance.NowSecs - new_for;

    public CharacterInstance GetCharacterInstance() => character;

    public bool IsActive() => is_active;

    /// <summary>An inactive tile is grey: its monster can't be chosen now.</summary>
    public void SetActive(bool val)
    {
        // is_active starts as false, so the first Init does get past this and paints the picture
        // white.
        if (val == is_active) return;
        is_active = val;
        headshot.portrait.image.Color = val ? Rgba.White : dull;
    }

    public void SetSelected(bool val)
    {
        // Selecting a selected tile again must not replay the punch.
        if (val == selection_indicator.Active) return;
        selection_indicator.Active = val;
        // Completes a punch that still runs, so that the next one starts from the full scale and
        // not from one in between.
        Tweens.Kill(selection_indicator, complete: true);
        if (val) selection_indicator.PunchScale(new(0.05f, 0.1f), 0.2f).Real();
    }

    public void Frame(float dt)
    {
        if (character != null) SyncNew();
        override_slot_color.Step(dt);
        override_core_slot_color.Step(dt);
    }
}
