using Engine;

namespace Vostle;

/// <summary>Brings one fallen monster back, which the player chooses.</summary>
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
        var go_back = work_area.GetWayBack();
        work_area.GoToSingleCharacterSelectorScene([new(InventoryFilterID.DEAD)], [], Choose, () => Leave(false), false, "revive");
        var screens = work_area.Get<FabSceneManager>()!;
        var choice = screens.current_scene!;
        choice.Run(LeaveWithoutFallen());
        if (!Fallen.AreGoingHome) choice.Owner.Add(new HoldsFight());

        // At home all stand up by themselves.
        IEnumerator<Wait> LeaveWithoutFallen()
        {
            yield return Wait.Until(static () => !Fallen.IsAnybody);
            if (screens.current_scene == choice) Leave(false);
        }

        // It may have come back by itself while the player was choosing.
        void Choose(CharacterInstance character)
        {
            bool is_needed = character.hp <= 0 && !Fallen.AreGoingHome;
            if (is_needed) Revive(character);
            Leave(is_needed);
        }

        void Leave(bool success)
        {
            on_complete(success);
            go_back();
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
