namespace Vostle;

/// <summary>Changes of a party's members. They are possible only at home, where nobody fights.</summary>
public static class PartyChanges
{
    public static bool IsPossible() => VostleUtil.GetWorld()?.GetCurrentChunk()?.idx.IsHome() == true;

    /// <summary>Puts a monster into an empty place, or in the place of the member that stands there.</summary>
    public static void Put(CharacterInstance character, PartyID party_id, int idx)
    {
        if (!IsPossible()) return;
        var profile = VostleUtil.GetProfile();
        if (idx < profile.GetParty(party_id).members.Count) profile.ReplaceCharacterInParty(party_id, idx, character.id);
        else profile.AddCharacterToParty(party_id, idx, character.id);
    }
}
