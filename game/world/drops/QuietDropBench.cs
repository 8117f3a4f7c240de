using Engine;

namespace Vostle;

/// <summary>Captures of known kinds, beside the fight of a full team.</summary>
public sealed class QuietDropBench : SceneTest
{
    private static VostleProfileModel Profile => VostleUtil.GetProfile();

    public override void Open()
    {
        BenchPage.OpenGame(FillTeam);
        Step("three are caught", Catch);
        Until("a notice is shown", static () => Objects.Find<Notification>() != null);
    }

    private static CharacterInstance Make(CharacterPersonality kind) => Profile.CreateCharacter(CharacterDefStore.Get(kind), false, 1, null);

    private static void FillTeam()
    {
        while (Profile.GetParty(0).members.Count < PartyInstance.max_members)
        {
            var member = Make(CharacterPersonality.ELEPHANT);
            Profile.AddCharacterToInventory(member, CharacterSourcesAndSinks.STARTER, true);
            Profile.GetParty(0).AddMember(member.id, -1);
        }
    }

    private static void Catch()
    {
        foreach (var kind in (CharacterPersonality[])[CharacterPersonality.TOAD, CharacterPersonality.ELEPHANT, CharacterPersonality.WARRIOR])
            Profile.AddCharacterToRerollInventory(Make(kind), CharacterSourcesAndSinks.DROP, true);
    }
}
