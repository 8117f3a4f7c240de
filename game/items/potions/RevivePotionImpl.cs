using Engine;

namespace Vostle;

/// <summary>A potion that revives one fallen monster, which the player chooses.</summary>
public sealed class RevivePotionImpl : InstantItemImpl
{
    public override void Activate(Action<bool> on_complete)
    {
        if (VostleUtil.GetPlayScene()?.work_area.OrNone() is not { } work_area) return;
        if (!Fallen.IsAnybody)
        {
            on_complete(Fallen.IsHome);
            return;
        }
        work_area.GoToSingleCharacterSelectorScene([new(InventoryFilterID.DEAD)], [], Choose, () => Leave(false), false, "revive");
        var screens = work_area.Get<FabSceneManager>()!;
        var choice = screens.current_scene!;
        choice.Run(LeaveWithoutFallen());

        // Once the team is home, everybody is well again, and the list would be empty.
        IEnumerator<Wait> LeaveWithoutFallen()
        {
            yield return Wait.Until(static () => !Fallen.IsAnybody);
            if (screens.current_scene != choice) yield break;
            Leave(false);
            Input.GiveTimeToSee();
        }

        // A monster may have come back by itself while the player was choosing.
        void Choose(CharacterInstance character)
        {
            bool is_needed = character.hp <= 0 && !Fallen.AreGoingHome;
            if (is_needed) Revive(character);
            Leave(is_needed);
        }

        void Leave(bool success)
        {
            on_complete(success);
            work_area.GoToPartyScene(PartyID.NONE);
        }
    }

    private static void Revive(CharacterInstance character)
    {
        character.hp = character.max_hp;
        var res_tracker = VostleUtil.GetResTracker();
        res_tracker?.Track(character.id, -1);
        var profile = VostleUtil.GetProfile();
        if ((profile.GetPartiesWith(character.id) & profile.data.active_party_id) != 0) VostleUtil.GetPlayScene()?.GetPlayerParty()?.SyncToInstance();
        res_tracker?.Fulfill(character.id, -1);
    }
}
