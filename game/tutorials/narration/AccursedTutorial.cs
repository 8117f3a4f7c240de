using Engine;

namespace Vostle;

public sealed class AccursedTutorial() : Tutorial("accursed")
{
    /// <summary>Seconds on the new map before the first word.</summary>
    private const float rest = 1;

    protected override bool IsTime() =>
        VostleUtil.GetAccursedEventHost()?.IsAccursedEventRunning() == true && Profile.data.accursed_event_state.num_accursed_maps_seen > 0 && IsAnyAccursed();

    private static bool IsAnyAccursed()
    {
        foreach (var party in Scene.world.GetParties())
            foreach (var member in party.GetViewMembers())
                if (member.instance.def.tribe == CharacterTribe.ACCURSED) return true;
        return false;
    }

    protected override IEnumerator<Wait> DoRun()
    {
        yield return Wait.Seconds(rest);
        SaveProgress();
        Pause(true);
        BlockHud(true);
        foreach (string text in (string[])
            [
                "This map is accursed! Every ulterbrink map has a chance of being accursed during Accursed Dominion events.",
                "Accursed monsters are former soldiers of the Darkness that have been banished from the tower for their defiance.",
                "Accursed monsters all have only 1 learnable trait slot, but they gain slots as they're fused.",
                "A FUS 4 Accursed monster has 2 more slots than a regular unfused monster of the same rarity.",
            ])
            yield return Listen(text, DialogueCharacter.NONE);
        is_finished = true;
    }
}
