using Engine;

namespace Vostle;

/// <summary>Three potions at work, the last one about to end.</summary>
public sealed class RunningEffectsBench : SceneTest
{
    public override void Open()
    {
        BenchPage.OpenGame(static () =>
        {
            foreach (var item in (ItemType[])[ItemType.MEGA_ATK_POTION, ItemType.LARGE_HOLY_AND_SPEED, ItemType.SMALL_HOLY_WATER])
                Objects.Find<GlobalStatusEffectsView>()!.AddItemEffect(item, Start(item));
        });
        Until("their signs are there", static () => Objects.FindAll<GlobalStatusEffectsViewItem>().Count == 3);
    }

    private static IItemImpl Start(ItemType item)
    {
        var effect = ItemImplFactory.Get(item);
        effect.Activate(static _ => { });
        effect.Step(item == ItemType.SMALL_HOLY_WATER ? 0.5f : 10);
        return effect;
    }
}
