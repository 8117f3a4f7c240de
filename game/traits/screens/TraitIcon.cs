using System.Numerics;
using Engine;

namespace Vostle;

/// <summary>The icon of a monster's trait. It grows for a moment when the trait fires, and shows the trait's counter.</summary>
public sealed class TraitIcon : Component
{
    public World? world;
    /// <summary>The pictures of empty slots. Both are none for an icon that never shows one.</summary>
    public Sprite? empty_slot_spr;
    public Sprite? unfillable_slot_spr;
    public Label? counter_label;
    public CharacterInstance? character;
    public int last_counter;

    /// <summary>Shows a trait. Without a monster it has no counter.</summary>
    public void Init(TraitInstance trait, CharacterInstance? character)
    {
        this.character = character;
        Show(TraitHelpers.GetIcon(trait.trait_id), Rgba.White);
        SetCounter(FindCounter(trait.trait_id), true);
        if (character != null) Get<Tooltipped>()?.Init(trait.Explain(character));
    }

    /// <summary>Shows an empty slot.</summary>
    public void Init(bool is_unfillable, Rgba slot_color)
    {
        Show(is_unfillable ? unfillable_slot_spr : empty_slot_spr, slot_color);
        SetCounter(0, true);
        Get<Tooltipped>()?.Init("");
    }

    public void SetColor(Rgba color) => Get<Image>()!.Color = color;

    private void Show(Sprite? sprite, Rgba color)
    {
        var image = Get<Image>()!;
        image.Sprite = sprite;
        image.Color = color;
        image.SetNativeSize();
    }

    private int FindCounter(TraitID trait_id)
    {
        if (character is not { hp: > 0 } || world?.GetWorldCharacter(character.id) is not { } body) return 0;
        return body.trait_impls.Find(impl => impl.instance.trait_id == trait_id)?.GetCounter() ?? 0;
    }

    public void SetCounter(int counter, bool force_view)
    {
        if (counter == last_counter && !force_view) return;
        last_counter = counter;
        if (!counter_label.Exists()) return;
        counter_label.Owner.Active = counter > 0;
        if (counter > 0) counter_label.SetNumber(counter);
    }

    public void AnimateProc()
    {
        Tweens.Kill(Owner, complete: true);
        Owner.PunchScale(Vector2.One, 0.4f, 1, 1);
    }
}
