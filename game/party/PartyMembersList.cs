using Engine;

namespace Vostle;

/// <summary>The party screen.</summary>
public sealed class PartyMembersList : Component
{
    public PlayScene play_scene;
    public WorkArea work_area;
    public PartyInstance party;

    public void Init(PlayScene play_scene, WorkArea work_area, PartyInstance party)
    {
        this.play_scene = play_scene;
        this.work_area = work_area;
        SetParty(party);
    }

    public void SetParty(PartyInstance party) => this.party = party;
}
