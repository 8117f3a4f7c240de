/*
 * Walks a team of five through going home, reviving and lining up, then pays a reward. DoRun
 * passes on the waits of GoHome and PutInOrder one by one, so a yield break in either ends only
 * that stage. The party columns are made unclickable on the way, and LetGo gives them back. Waits
 * also end when a monster or the party is gone, so the lesson doesn't hang on something the player
 * can no longer do.
 */
using Engine;

namespace Vostle;

/// <summary>The lesson for a full team: it goes home, and learns who stands where.</summary>
public sealed class ReturnHomeTutorial() : Tutorial("return_home")
{
    /// <summary>
    /// The reward is also written out in the last spoken text, so change both together.
    /// </summary>
    private const int full_team = 5, reward = 1000;

    /// <summary>
    /// Null until the party list is shown, which is why LetGo checks it.
    /// </summary>
    private PartyMembersListTutorialHelpers? columns;

    public RerollableDropItem? triggering_rerollable_view;

    private static PartyInstance Team => Profile.GetParty(0);

    /// <summary>
    /// Exactly five: with a sixth monster in the inventory the lesson no longer starts.
    /// </summary>
    protected override bool IsTime() => Profile.data.character_inventory.Count == full_team;

    protected override IEnumerator<Wait> DoRun()
    {
        // Remembers the view that is open at the start, so that the lesson waits for this one to
        // go away before it sends the player home.
        triggering_rerollable_view = Objects.Find<RerollableDropItem>();
        BlockBottom(true);
        yield return Wait.Until(() => !triggering_rerollable_view.Exists());
        foreach (var wait in GoHome()) yield return wait;

        BlockTop(true);
        ShowClosedParty();
        // Needs the party list on screen, so it comes after ShowClosedParty.
        columns = new();
        columns.Init(GetScreen<PartyMembersList>()!);
        columns.KeepPartyColumnsUnclickable();
        yield return Listen(
            "Team order is important. You can quickly re-arrange members of your team at any time by dragging and dropping the columns in the overview.");
        Bottom.BlockWorkArea(false);
        // Ends when all members live again, or when the player's current party is no longer this
        // team and so can't be waited for.
        yield return Wait.Until(static () => Scene.GetPlayerParty()?.instance != Team || Team.GetNumLivingMembers(Scene.world) == Team.members.Count);
        foreach (var wait in PutInOrder()) yield return wait;

        SaveProgress();
        Profile.AddGold(reward, SourcesAndSinks.TUTORIAL);
        Bottom.BlockWorkArea(true);
        Pointers.TapAt(Scene.map.highest_outpost_idx_text, 0, -6).SetAnimation("arrow");
        yield return Listen(
            "According to the map above, there's an enemy outpost at map 6. Here's 1000 gold. Level up, then head for that outpost!",
            face: DialogueExpression.HAPPY);
        is_finished = true;
    }

    private IEnumerable<Wait> GoHome()
    {
        // HOME does nothing while the map changes, and in a pause that may not end.
        yield return Wait.Until(static () => Scene.IsPartyFree);
        if (IsHome) yield break;
        Pause(true);
        Ask(
            "Elephant is a great starter tank! Let's head back to base to respawn your entire team before pushing further. "
            + "You can use the home button in the top right at any time.");
        Point(Scene.fast_travel_ui.home_button, 0, -4);
        yield return Wait.Until(static () => IsHome);
        Pause(false);
        Clear();
    }

    /// <summary>The elephant belongs to the front, the toad to the back. A monster that is missing, or stands there already, need not be dragged.</summary>
    private IEnumerable<Wait> PutInOrder()
    {
        // Skips the step if there is no elephant in the world or it belongs to no party.
        if (Find(CharacterPersonality.ELEPHANT) is { party: not null } elephant)
        {
            Ask("Go ahead and drag your Elephant to the front so that it can absorb most of the incoming damage with its high VIT.");
            Pointers.Drag(columns!, elephant.instance, to_front: true);
            // Index 0 is the front. An elephant that vanishes or leaves its party ends the wait as
            // well.
            yield return Wait.Until(() => elephant.OrNone()?.party is not { } party || party.GetIndex(elephant) == 0);
            Clear();
        }
        const string healers = "Likewise, your healers and other mages should usually be kept near the back to protect them from damage.";
        var toad = Find(CharacterPersonality.TOAD);
        // Also true when there is no toad, so the general advice is given without asking for a
        // drag; past this point toad can't be null.
        if (IsLast(toad))
        {
            yield return Listen(healers);
            yield break;
        }
        Ask(healers + " Drag your Toad to the back.");
        Pointers.Drag(columns!, toad!.instance, to_front: false);
        yield return Wait.Until(() => IsLast(toad));
        Clear();
    }

    /// <summary>
    /// Searches by the ids of the team's members and passes over those without a character in the
    /// world; the first match wins.
    /// </summary>
    private static WorldCharacter? Find(CharacterPersonality kind)
    {
        foreach (long id in Team.members)
            if (Scene.world.GetWorldCharacter(id) is { } member && member.instance.def.personality == kind) return member;
        return null;
    }

    /// <summary>
    /// In a party of five, index 4 is last. A member that is missing or has no party counts as
    /// last, so that no one waits for it.
    /// </summary>
    private static bool IsLast(WorldCharacter? member) =>
        member.OrNone()?.party is not { } party || party.GetIndex(member!) >= party.GetInstanceMembers().Count - 1;

    protected override void LetGo()
    {
        base.LetGo();
        columns?.ReallowClickability();
    }
}
