using Engine;

namespace Vostle;

/// <summary>Every number has a line of its own, also when one blow hits a whole party.</summary>
public partial class WorldCharacter
{
    private const int most_lines = 4;

    /// <summary>Moves older numbers up for a newer one: by the given push, and as much further as they would still overlap.</summary>
    private void PushUp(DamageView newer, float push)
    {
        foreach (var older in damage_views) older.Get<Rectangle>()!.Y += push;
        if (damage_views.Count == 0) return;
        float overlap = damage_views[^1].GetOverlap(newer);
        foreach (var older in damage_views)
        {
            older.Raise(overlap);
            older.Pale();
        }
    }

    /// <summary>How much higher a number has to stand to cover neither a taller monster beside its own nor another one's number.</summary>
    private float FindFreeLine(DamageView view)
    {
        float height = 0;
        foreach (var other in world.characters)
            if (other != this && !other.has_died && !other.IsBoss()) height = MathF.Max(height, view.GetWayAbove(other));
        for (int line = 0; line < most_lines && FindCovered(view, height) is { } covered; line++) height += view.GetWayAbove(covered, height);
        return height;
    }

    /// <summary>The number of another monster, be it a fallen one, that this one would lie on.</summary>
    private DamageView? FindCovered(DamageView view, float height)
    {
        var texts = FloatingTexts.Container.Children;
        for (int i = 0; i < texts.Count; i++)
            if (texts[i].Get<DamageView>() is { IsSeen: true } number && number != view && !damage_views.Contains(number)
                && view.GetWayAbove(number, height) > 0)
                return number;
        return null;
    }

    /// <summary>Where there is no free line, the lesser of two numbers gives way.</summary>
    private void KeepApart()
    {
        foreach (var view in damage_views)
            while (view.IsSeen && FindCovered(view, 0) is { } covered) (covered.weight < view.weight ? covered : view).GiveWay();
    }
}
