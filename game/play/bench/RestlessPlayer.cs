using System.Numerics;
using Engine;

namespace Vostle;

/// <summary>Looks for faults: presses, drags and travels at any moment, least pressed buttons first, while somebody keeps watch.</summary>
public sealed class RestlessPlayer(Host host, int seed)
{
    /// <summary>Seconds: between two actions, with the mouse at rest, and without any action.</summary>
    private const float longest_rest = 1, time_to_look = 3, coffee_break = 1200;
    /// <summary>Hours for which the game is minimised.</summary>
    private const float longest_absence = 10;

    /// <summary>Controls that end the game, begin it anew or leave it.</summary>
    private static readonly string[] left_alone =
        ["quit_button", "delete_button", "opt_out_button", "privacy_button", "terms_button", "support_button", "size_list", "full_screen"];

    private readonly SeededRandom random = new(seed);
    private readonly Dictionary<string, int> presses = [];
    private readonly Watch watch = new(longest_pause: 600 + coffee_break);
    private double next;
    private bool is_rich;

    /// <summary>To be called after every frame.</summary>
    public void Step()
    {
        if (!is_rich) RichStart.Give(VostleUtil.GetProfile(), seed);
        is_rich = true;
        if (VostleUtil.GetPlayScene() is not { achievements: not null } scene) return;
        watch.Look(scene);
        if (Clock.RealNow < next) return;
        next = Clock.RealNow + random.NextDouble() * longest_rest;
        Act(scene);
    }

    private void Act(PlayScene scene)
    {
        bool is_home = scene.world.GetCurrentChunk()?.idx.IsHome() == true;
        switch (random.NextDouble())
        {
            case < 0.002:
                host.Away(random.NextDouble() * longest_absence);
                break;
            case < 0.003:
                bool is_normal = Screen.Width == Screen.DefaultWidth;
                host.Resize(is_normal ? 720 : Screen.DefaultWidth, is_normal ? 1280 : Screen.DefaultHeight);
                break;
            case < 0.0035 when scene.IsPartyFree:
                // The party falls so often, and buys so many wormholes, that it would never again see more than the first maps.
                RichStart.GoFar(VostleUtil.GetProfile(), random);
                scene.DespawnAndRespawnAtHome();
                break;
            case < 0.0037:
                // The game stays open, with whatever is on the screen.
                next += coffee_break;
                break;
            case < 0.02:
                Fell(scene.GetPlayerParty());
                break;
            case < 0.05 when !is_home && !scene.is_respawning:
                host.Key(Key.Escape);
                break;
            case < 0.1 when AnyPlace() is var from && !IsLeftAlone(from):
                host.Drag(from, AnyPlace());
                break;
            case < 0.15:
                Tap(AnyPlace());
                break;
            case < 0.17:
                host.MovePointer(AnyPlace());
                next += time_to_look;
                break;
            case < 0.25 when is_home && scene.GetPlayerParty() is { party_is_moving: false } party && party.GetLeader() != null:
                party.Move(1);
                break;
            default:
                PressSomething();
                break;
        }
    }

    /// <summary>Lets some of the party die at once, wherever it is just going.</summary>
    private void Fell(WorldParty? party)
    {
        if (party?.GetLeader()?.IsInvulnerable() != false) return;
        using var members = Snapshot.Of(party.GetViewMembers());
        foreach (var member in members)
            if (random.Next(4) > 0) member.PrettyDie(null);
    }

    private Vector2 AnyPlace() => new(random.Next(Screen.Width), random.Next(Screen.Height));

    private void PressSomething()
    {
        var controls = Objects.FindAll<Control>().Where(control => !left_alone.Contains(control.Owner.Name) && Ui.ViewOf(control.Owner) != null).ToList();
        if (controls.Count == 0) return;
        var chosen = random.Next(2) == 0
            ? controls[random.Next(controls.Count)]
            : controls.MinBy(control => (presses.GetValueOrDefault(NameOf(control)), random.Next(1000)))!;
        string name = NameOf(chosen);
        presses[name] = presses.GetValueOrDefault(name) + 1;
        Tap(Ui.Centre(chosen.Owner));
    }

    private void Tap(Vector2 point)
    {
        if (!IsLeftAlone(point)) host.Tap(point);
    }

    /// <summary>Where nothing can be touched, a transition covers the screen: any of them may lie there when the touch arrives.</summary>
    private static bool IsLeftAlone(Vector2 point) =>
        Ui.Hits(point) is not [_, ..] hits || hits.Exists(static hit => left_alone.Contains(hit.GetInParents<Control>()?.Owner.Name));

    private static string NameOf(Control control) => control.Owner.Parent?.Name + "/" + control.Owner.Name;
}
