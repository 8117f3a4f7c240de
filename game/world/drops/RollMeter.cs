using Engine;

namespace Vostle;

/// <summary>Failed rerolls as dice: when all places are filled, the next one is certain.</summary>
public sealed class RollMeter : Component
{
    public Sprite dice_spr;
    public Sprite slot_spr;
    public int num_filled_slots;
    public int num_total_slots = 5;

    public void Init(int num_filled_slots)
    {
        this.num_filled_slots = num_filled_slots;
        for (int i = 0; i < num_total_slots; i++) Owner.Children[i].Get<Image>()!.Sprite = i < num_filled_slots ? dice_spr : slot_spr;
    }
}
