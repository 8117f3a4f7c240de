using System.Numerics;
using Engine;
using Vostle;

namespace Tests;

/// <summary>A new player with a real finger, who does what is asked, and otherwise what anybody would do.</summary>
internal sealed class Newcomer(Host host, int choice = 1)
{
    private const int longest_journey = 1200;

    private int waited, away, paused_for;

    private static PlayScene Scene => VostleUtil.GetPlayScene()!;

    public static string Asked => VostleUtil.GetDialogue()?.active_messages.LastOrDefault()?.text.Text ?? "";

    /// <summary>One touch. Says at what, or "" while one can only watch.</summary>
    public string Act()
    {
        string done = Obey();
        return done != "" || Objects.Find<TutorialRunner>()?.IsAnyActive() != false || Objects.Find<GDPROverlay>() != null || Objects.Find<OpeningCutscene>() != null || Objects.FindName("preloader_root") != null ? done : Play();
    }

    private string Obey()
    {
        if (Objects.Find<PlayersGuideOverlay>() is { } book) return Tap(book.exit_button);
        if (Objects.Find<GDPROverlay>() is { has_accepted: false } consent)
            return Tap(!consent.gdpr_page.Active ? consent.back_button : consent.consent_toggle.isOn ? consent.play_button : consent.consent_toggle);
        if (Objects.Find<OpeningCutscene>() is { } story) return Watch(story);
        if (Objects.FindName("preloader_root") != null || VostleUtil.GetDialogue() is not { } dialogue) return "";
        if (Objects.Find<TutorialRunner>()?.IsAnyActive() == true && Objects.Find<TravelModifierControls>() is { pause_toggle.isOn: false } paused) return Tap(paused.pause_toggle);
        if (dialogue.active_messages.Find(static one => one is { is_skippable: true, has_infinite_ttl: true, will_destroy: false }) is { } message) return Tap(message);
        if (Objects.Find<DragGuide>() is { } hand) return Drag(hand);
        if (Objects.Find<TutorialPointer>() is { arrow_trans.Active: true } pointer) return Follow(pointer);
        return Objects.FindAll<StarterSelectorOption>() is { Count: > 0 } options ? Tap(options[choice].choose_button) : "";
    }

    /// <summary>While a tutorial points at something, nothing else may answer.</summary>
    public static IEnumerable<string> OthersThatAnswer()
    {
        if (Objects.Find<TutorialRunner>()?.IsAnyActive() != true || Objects.Find<OnboardingHelper>() is { is_reminding_to_speed_tap: true } or { is_reminding_to_level: true }
            || Objects.FindAll<TutorialPointer>().Find(static one => one.Get<DragGuide>() == null) is not { } pointer) return [];
        var wanted = FindControl(TipOf(pointer));
        return Objects.FindAll<Control>().Where(control => control != wanted && control.Owner.Parent?.Get<OverlayHighlighter>() == null && control.IsInteractable && Ui.ViewOf(control.Owner) is { } view && FindControl(view.ToScreen(EngineUtil.GetWorldCenter(control.Get<Rectangle>()!))) == control)
            .Select(static control => control.Owner.Parent!.Name + "/" + control.Owner.Name);
    }

    private static Control? FindControl(Vector2 point)
    {
        for (var at = Ui.Hits(point).FirstOrDefault(); at != null; at = at.Parent)
            if (at.Get<Control>() is { } control) return control;
        return null;
    }

    private static Vector2 TipOf(TutorialPointer pointer) => Ui.ViewOf(pointer.Owner)!.ToScreen(pointer.Owner.WorldPosition);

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
        var tip = TipOf(pointer);
        string touched = Ui.Hits(tip).FirstOrDefault()?.Name ?? "";
        host.Tap(tip);
        return "pointer at " + touched;
    }

    /// <summary>As the hand shows it.</summary>
    private string Drag(DragGuide hand)
    {
        var columns = Objects.FindAll<PartyMembersListItem>();
        if (columns.Find(column => column.character == hand.monster) is not { } column) return "";
        // The front of the party stands at the right.
        float MiddleOf(PartyMembersListItem one) => one.Owner.WorldPosition.X;
        var target = hand.to_front ? columns.MaxBy(MiddleOf)! : columns.MinBy(MiddleOf)!;
        var middle = new Vector2(40, -40);
        host.Drag(PlaceOf(column) + middle, PlaceOf(target) + middle);
        return "drag " + hand.monster.def.personality;
    }

    private static Vector2 PlaceOf(Component x) => Ui.ViewOf(x.Owner)!.ToScreen(x.Owner.WorldPosition);

    private string Play()
    {
        if (Objects.Find<TravelModifierControls>() is { pause_toggle.isOn: false } paused && paused_for++ % 4 == 3) return Tap(paused.pause_toggle);
        if (Objects.Find<ShopCanvas>() != null || Objects.Find<Dialog>() != null || Objects.Find<CCPAOverlay>() != null || Objects.Find<TravelModifierControls>()?.pause_toggle.isOn == false)
        {
            host.Key(Key.Escape);
            return "closes what is open";
        }
        bool is_waiting = Objects.Find<RerollableDropItem>() is { keep_button.IsInteractable: true }
            || Scene.world.GetCurrentChunk()?.idx.IsHome() == true && Scene.GetPlayerParty() is { party_is_moving: false } && !Scene.is_respawning && !Scene.is_spawning;
        waited = is_waiting ? waited + 1 : 0;
        if (Objects.Find<RerollableDropItem>() is { } card) return waited > 3 ? Tap(card.keep_button) : "";
        if (Objects.FindAll<CharacterLevelButton>().Find(static one => one.Get<QVButton>()!.IsInteractable && one.price_view.Price.gold > 0) is { } level) return Tap(level);
        // A fight that goes nowhere has a sign of its own.
        if (Objects.FindName("stalemate_reminder") != null && Scene.fast_travel_ui.home_button.IsInteractable) return Tap(Scene.fast_travel_ui.home_button);
        // Some things wait at home for whoever comes by.
        away = Scene.world.GetCurrentChunk()?.idx.IsHome() == true ? 0 : away + 1;
        if (away > longest_journey && Scene.fast_travel_ui.home_button.IsInteractable) return Tap(Scene.fast_travel_ui.home_button);
        // The summary of the time away reminds of its offer first.
        bool is_reminded = waited == 3 && Objects.Find<OfflineProgressDialog>() != null;
        if (is_reminded) waited--;
        if (waited == 3 || is_reminded) return Tap(Objects.Find<MainNav>()!.party_button);
        return waited > 4 ? Tap(Scene.fast_travel_ui.first_map_button) : "";
    }
}
