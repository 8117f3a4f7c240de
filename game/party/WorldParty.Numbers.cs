namespace Vostle;

/// <summary>Keeps the damage numbers over the party's members few, so that a fight of many can still be read.</summary>
public sealed partial class WorldParty
{
    private const int most_numbers = 5;
    /// <summary>Members from which on small numbers are pale.</summary>
    private const int crowd = 3;
    /// <summary>Numbers below this share of the greatest one are small.</summary>
    private const float small_share = 0.5f;

    /// <summary>Whether the newest number may stay. Of too many, the least one goes, be it the newest itself.</summary>
    public bool MakeRoom(DamageView newest)
    {
        int count = 0;
        var (least, bearer) = (newest, (WorldCharacter?)null);
        foreach (var member in members)
            foreach (var view in member.damage_views)
            {
                count++;
                if (view.weight < least.weight || view.weight == least.weight && least == newest) (least, bearer) = (view, member);
            }
        if (count < most_numbers) return true;
        least.GiveWay();
        bearer?.damage_views.Remove(least);
        return least != newest;
    }

    /// <summary>Makes small numbers pale beside a great one, unless they mean much to their own monster. They stay so.</summary>
    public void HushSmallNumbers()
    {
        if (members.Count < crowd) return;
        float greatest = 0;
        foreach (var member in members)
            foreach (var view in member.damage_views)
                if (!view.is_word) greatest = MathF.Max(greatest, view.weight);
        foreach (var member in members)
            foreach (var view in member.damage_views)
                if (!view.is_word && view.weight < small_share * MathF.Min(greatest, member.GetMaxHP())) view.Hush();
    }
}
