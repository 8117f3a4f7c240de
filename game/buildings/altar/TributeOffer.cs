namespace Vostle;

/// <summary>
/// Who of those that nobody needs can be given for a tribute. Screens ask in every frame, so the bag is only sorted when others than
/// before can be spared.
/// </summary>
public sealed class TributeOffer(TributeDef def)
{
    /// <summary>A hash of those who could be spared when the lists below were made.</summary>
    private int? judged;

    /// <summary>One for each member of the tribute, or none.</summary>
    public IReadOnlyList<CharacterInstance?> givers = [];
    /// <summary>The members for whom nobody can be given.</summary>
    public IReadOnlyList<TributeDefMember> missing = [];

    public void Sync(VostleProfileModel profile)
    {
        var state = new HashCode();
        foreach (var monster in profile.data.character_inventory)
            if (profile.CanSpare(monster)) state.Add(monster.id);
        int now = state.ToHashCode();
        if (judged == now) return;
        judged = now;
        givers = TributeRules.FindGivers(profile, def, profile.data.character_inventory);
        missing = [.. def.characters.Where((_, i) => givers[i] == null)];
    }
}
