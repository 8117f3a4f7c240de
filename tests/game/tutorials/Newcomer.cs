using System.Numerics;
using Engine;
using Vostle;

namespace Tests;

/// <summary>A new player who does what is asked, with a real finger, and nothing else.</summary>
internal sealed class Newcomer(Host host, int choice = 1)
{
    public static string Asked => VostleUtil.GetDialogue()?.active_messages.LastOrDefault()?.text.Text ?? "";

    /// <summary>What is to be done now, or "" while one can only watch.</summary>
    public string Act()
    {
        if (Objects.Find<GDPROverlay>() is { has_accepted: false } consent) return Tap(consent.consent_toggle.isOn ? consent.play_button : consent.consent_toggle);
        if (Objects.Find<OpeningCutscene>() is { } story) return Watch(story);
        if (Objects.FindName("preloader_root") != null || VostleUtil.GetDialogue() is not { } dialogue) return "";
        if (dialogue.active_messages.Find(static one => one is { is_skippable: true, has_infinite_ttl: true, will_destroy: false }) is { } message) return Tap(message);
        if (Objects.Find<TutorialPointer>() is { arrow_trans.Active: true } pointer) return Follow(pointer);
        if (Objects.FindAll<StarterSelectorOption>() is { Count: > 0 } options) return Tap(options[choice].choose_button);
        return DragIfAsked();
    }

    private string Watch(OpeningCutscene story)
    {
        if (!story.Get<Group>()!.TakesTouches) return "";
        if (!story.consent_page.Exists()) return Tap(story.frames.FindLast(static frame => frame.IsLive)!.button);
        return story.consent_page.Get<Group>()!.TakesTouches ? Tap(story.yes_button) : "";
    }

    private string Tap(Component x)
    {
        host.Tap(x.Owner);
        return x.GetType().Name + " " + x.Owner.Name;
    }

    /// <summary>Where its finger's tip lies.</summary>
    private string Follow(TutorialPointer pointer)
    {
        var tip = Ui.ViewOf(pointer.Owner)!.ToScreen(pointer.Owner.WorldPosition);
        string touched = Ui.Hits(tip).FirstOrDefault()?.Name ?? "";
        host.Tap(tip);
        return "pointer at " + touched;
    }

    private string DragIfAsked()
    {
        string kind = Asked.Contains("drag your Elephant") ? "ELEPHANT" : Asked.Contains("Drag your Toad") ? "TOAD" : "";
        if (kind == "") return "";
        var columns = Objects.FindAll<PartyMembersListItem>();
        var column = columns.Find(column => column.character.def.personality.ToString() == kind);
        if (column == null) return "";
        var target = kind == "TOAD" ? columns.MinBy(static one => one.Owner.WorldPosition.X)! : columns.MaxBy(static one => one.Owner.WorldPosition.X)!;
        host.Drag(Ui.Hits(Vector2.Zero).Count < 0 ? default : Center(column), Center(target));
        return "drag " + kind;
    }

    private static Vector2 Center(PartyMembersListItem column) => Ui.ViewOf(column.Owner)!.ToScreen(column.portrait.Owner.WorldPosition + new Vector2(0.4f, -0.4f));
}
