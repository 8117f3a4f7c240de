using Engine;

namespace Vostle;

/// <summary>The steps that lessons are made of. Whatever a lesson shuts answers again when it ends, however it ends.</summary>
public abstract partial class Tutorial
{
    public const string pause_tag = "tutorial";
    /// <summary>Instead of seconds: the bubble waits for a tap.</summary>
    protected const double until_answered = -1;

    /// <summary>Seconds for which the player is asked for something that can't be done.</summary>
    private const float patience = 2;

    private bool is_blocking;
    private OverlayHighlighter? shield;

    protected static VostleProfileModel Profile => VostleUtil.GetProfile();
    protected static PlayScene Scene => VostleUtil.GetPlayScene()!;
    protected static TutorialDialogue Dialogue => Scene.dialogue;
    protected static PointerMaster Pointers => VostleUtil.GetPointerMaster()!;
    protected static TopBlocker Top => VostleUtil.GetTopBlocker()!;
    protected static BottomBlocker Bottom => VostleUtil.GetBottomBlocker()!;
    protected static WorldChunk? Map => VostleUtil.GetWorld()?.GetCurrentChunk();

    protected static bool IsHome => Map?.idx.IsHome() == true;

    /// <summary>The team stands at home, and its own page is open.</summary>
    protected static bool IsIdleAtHome =>
        IsHome && Scene.IsPartyFree && Scene.GetPlayerParty() is { party_is_moving: false } && GetScreen<PartyMembersList>() != null;

    /// <summary>The open page of the work area. A search would find a replaced page, too, until the frame ends.</summary>
    protected static T? GetScreen<T>() where T : class => Scene.work_area.Get<FabSceneManager>()?.current_scene.OrNone()?.Get<T>();

    /// <summary>A bubble that waits for a tap, and the lesson with it.</summary>
    protected static Wait Listen(string text, DialogueCharacter speaker = DialogueCharacter.DARKNESS, DialogueExpression face = DialogueExpression.NORMAL) =>
        Wait.For(Dialogue.Say(text, until_answered, true, speaker, face));

    /// <summary>A bubble that stays until the wanted thing has been done, see <see cref="Clear"/>.</summary>
    protected static void Ask(
        string text, DialogueCharacter speaker = DialogueCharacter.DARKNESS, DialogueExpression face = DialogueExpression.NORMAL,
        DialoguePosition position = DialoguePosition.BOTTOM) =>
        Dialogue.Say(text, until_answered, false, speaker, face, position);

    /// <summary>A bubble that goes by itself. The lesson doesn't wait for it.</summary>
    protected static void Mention(
        string text, double seconds, DialogueCharacter speaker = DialogueCharacter.DARKNESS, DialogueExpression face = DialogueExpression.NORMAL) =>
        Dialogue.Say(text, seconds, true, speaker, face);

    protected void BlockHud(bool val)
    {
        is_blocking = val;
        Top.SetBlocking(val);
        Bottom.SetBlocking(val);
    }

    protected void BlockBottom(bool val)
    {
        is_blocking |= val;
        Bottom.SetBlocking(val);
    }

    protected void BlockTop(bool val)
    {
        is_blocking |= val;
        Top.SetBlocking(val);
    }

    /// <summary>Opens the team's page and shuts it afterwards: buttons made on a page that is already shut would stay lit.</summary>
    protected static void ShowClosedParty()
    {
        Bottom.BlockWorkArea(false);
        Scene.work_area.GoToPartyScene();
        Bottom.BlockWorkArea(true);
    }

    protected static void Pause(bool val) => Pauser.instance.Pause(val, pause_tag);

    /// <summary>A hand taps at the target, and nothing else of the interface answers. Its place is counted from the target's middle.</summary>
    protected TutorialPointer Point(Component target, float x = 0, float y = 0)
    {
        Shield(target);
        return Pointers.TapAt(target, x, y);
    }

    /// <summary>An arrow comes down on a button of the navigation. A hand from below would hide the button, since the screen ends there.</summary>
    protected void PointAtNavigation(QVButton button)
    {
        Shield(button);
        Pointers.PointAt(button, Direction.DOWN, 0, 19).SetAnimation("arrow");
    }

    /// <summary>Nothing but the target answers.</summary>
    protected void Shield(Component target)
    {
        // A reminder may still be pointing somewhere else.
        StopPointing();
        shield = Templates.Make<OverlayHighlighter>(Templates.Get("overlay_highlighter"), Pointers.canvas.Owner);
        shield.Init(target.Get<Rectangle>()!, 0, null);
        shield.Answer(Pointers.Insist);
    }

    private void DropShield()
    {
        if (shield.Exists()) Objects.Destroy(shield.Owner);
        shield = null;
    }

    protected void StopPointing()
    {
        DropShield();
        Pointers.StopPointing();
    }

    /// <summary>Takes hand and bubbles away: the player has done what they asked for.</summary>
    protected void Clear()
    {
        StopPointing();
        Dialogue.Dismiss(false);
    }

    /// <summary>Opens again what the lesson has shut.</summary>
    protected virtual void LetGo()
    {
        StopPointing();
        Pointers.SetCanvas(EngineUtil.GetGUICanvas()!);
        Pause(false);
        // The question about the ascent blocks these bars, too, and needs them shut.
        if (is_blocking) BlockHud(false);
    }
}
