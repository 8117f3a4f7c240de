/*
 * Builds the row of three counters as a template, and hands each label both to the plate that
 * shows it and to the ResourcesHUD that writes it.
 */
using Engine;

namespace Vostle;

/// <summary>Gold, gems and tickets over the world.</summary>
[Content]
public static class CountersTemplate
{
    public static void Register() => Templates.Register("hud/upper/resources", Build);

    private static SceneObject Build()
    {
        // No label for hours is made, so ResourcesHUD skips the hours here.
        var (gold, gems, tickets) = (Amount(), Amount(), Amount());
        return new("")
        {
            Rectangle.At(0, 0, 270, 20), new ResourcesHUD { gold_text = gold, gems_text = gems, tickets_text = tickets },
            Plates.Counter(Icon.Gold, gold).At(4, 4, 106, 14),
            Plates.Counter(Icon.Gems, gems).At(118, 4, 74, 14),
            Plates.Tickets(tickets).At(200, 4, 66, 14),
        };
    }

    private static Label Amount() => Text.Body("0", Align.TopRight);
}
