/*
 * Turns SDL's mouse, finger, key and text events into the game's own input. PumpEvents hands
 * HearInput the events it doesn't treat itself; pointer events are pushed to Input with a place on
 * the game's screen, while keys and letters go to Key and Type. The list of fingers lives on
 * between events, so that a finger keeps its number from down to up.
 */
using System.Numerics;
using SDL;
using static SDL.SDL3;

namespace Engine;

public sealed partial class Host
{
    /// <summary>SDL numbers fingers as it likes; the game counts them from 0.</summary>
    private readonly List<SDL_FingerID?> fingers = [];

    private void HearInput(in SDL_Event e)
    {
        switch (e.Type)
        {
            // SDL can also report a touch as a mouse. Those events are dropped here and below, as
            // the finger events already tell of the same touch.
            case SDL_EventType.SDL_EVENT_MOUSE_MOTION when e.motion.which != SDL_TOUCH_MOUSEID:
                Input.Push(new(InputKind.Move, Input.Mouse, OnScreen(e.motion.x, e.motion.y)));
                break;
            case SDL_EventType.SDL_EVENT_MOUSE_BUTTON_DOWN or SDL_EventType.SDL_EVENT_MOUSE_BUTTON_UP when e.button.which != SDL_TOUCH_MOUSEID:
                if (ButtonOf(e.button.Button) is { } button)
                    Input.Push(new(e.button.down ? InputKind.Down : InputKind.Up, Input.Mouse, OnScreen(e.button.x, e.button.y), button));
                break;
            case SDL_EventType.SDL_EVENT_WINDOW_MOUSE_LEAVE: LeaveWindow(); break;
            case SDL_EventType.SDL_EVENT_MOUSE_WHEEL:
                Input.Push(new(InputKind.Wheel, Input.Mouse, OnScreen(e.wheel.mouse_x, e.wheel.mouse_y), Wheel: new(e.wheel.x, e.wheel.y)));
                break;
            case SDL_EventType.SDL_EVENT_FINGER_DOWN: HearFinger(InputKind.Down, e.tfinger); break;
            case SDL_EventType.SDL_EVENT_FINGER_MOTION: HearFinger(InputKind.Move, e.tfinger); break;
            case SDL_EventType.SDL_EVENT_FINGER_UP: HearFinger(InputKind.Up, e.tfinger); break;
            case SDL_EventType.SDL_EVENT_FINGER_CANCELED: HearFinger(InputKind.Cancel, e.tfinger); break;
            case SDL_EventType.SDL_EVENT_KEY_DOWN: HearKey(e.key); break;
            // Letters come only while a text field has the focus, since PumpEvents switches SDL's
            // text input on and off with it.
            case SDL_EventType.SDL_EVENT_TEXT_INPUT: Type(e.text.GetText() ?? ""); break;
        }
    }

    private void HearKey(in SDL_KeyboardEvent e)
    {
        // A held key goes down once, but goes on deleting in a text field.
        if (e.repeat && TextField.Focused == null) return;
        // Pasting types the clipboard's text and sends no V key to the game.
        if (e.key == SDL_Keycode.SDLK_V && (e.mod & (SDL_Keymod.SDL_KMOD_CTRL | SDL_Keymod.SDL_KMOD_GUI)) != 0) Type(App.Clipboard);
        else if (KeyOf(e.key) is not Engine.Key.None and var key) Key(key);
    }

    private void HearFinger(InputKind kind, in SDL_TouchFingerEvent e)
    {
        // A lambda can't capture a field of an in parameter, hence the local copy.
        var finger = e.fingerID;
        int id = fingers.FindIndex(one => one == finger);
        if (id < 0)
        {
            // A finger whose start was not heard, or that has already ended, is ignored.
            if (kind != InputKind.Down) return;
            // Takes the lowest free number: with fingers 0 and 1 down, lifting 0 lets the next
            // finger be 0 while the other stays 1. Ended fingers therefore leave a null, as
            // removing them would renumber the rest.
            id = fingers.IndexOf(null);
            if (id < 0)
            {
                id = fingers.Count;
                fingers.Add(null);
            }
            fingers[id] = finger;
        }
        if (kind is InputKind.Up or InputKind.Cancel) fingers[id] = null;
        var (width, height) = window!.Size;
        // SDL gives finger places as parts of the window from 0 to 1: 0.5 in a window 540 wide is
        // 270.
        Input.Push(new(kind, id, OnScreen(e.x * width, e.y * height)));
    }

    /// <summary>
    /// Gives (0, 0) until the window has presented its first picture, because only then is the
    /// picture's place known.
    /// </summary>
    private Vector2 OnScreen(float x, float y)
    {
        var (screenX, screenY) = window!.ToScreen(x, y);
        return new(screenX, screenY);
    }

    private static PointerButton? ButtonOf(SDLButton button) => button switch
    {
        SDLButton.SDL_BUTTON_LEFT => PointerButton.Primary,
        SDLButton.SDL_BUTTON_RIGHT => PointerButton.Secondary,
        SDLButton.SDL_BUTTON_MIDDLE => PointerButton.Middle,
        _ => null,
    };

    /// <summary>
    /// The ranges rely on Engine.Key listing letters, digits and F keys in the same unbroken order
    /// as SDL: C is 2 after A in both. HearKey drops what becomes None.
    /// </summary>
    private static Key KeyOf(SDL_Keycode code) => code switch
    {
        >= SDL_Keycode.SDLK_A and <= SDL_Keycode.SDLK_Z => Engine.Key.A + (int)(code - SDL_Keycode.SDLK_A),
        >= SDL_Keycode.SDLK_0 and <= SDL_Keycode.SDLK_9 => Engine.Key.D0 + (int)(code - SDL_Keycode.SDLK_0),
        >= SDL_Keycode.SDLK_F1 and <= SDL_Keycode.SDLK_F12 => Engine.Key.F1 + (int)(code - SDL_Keycode.SDLK_F1),
        SDL_Keycode.SDLK_ESCAPE or SDL_Keycode.SDLK_AC_BACK => Engine.Key.Escape,
        SDL_Keycode.SDLK_RETURN or SDL_Keycode.SDLK_KP_ENTER => Engine.Key.Enter,
        SDL_Keycode.SDLK_SPACE => Engine.Key.Space,
        SDL_Keycode.SDLK_TAB => Engine.Key.Tab,
        SDL_Keycode.SDLK_BACKSPACE => Engine.Key.Backspace,
        SDL_Keycode.SDLK_DELETE => Engine.Key.Delete,
        SDL_Keycode.SDLK_LEFT => Engine.Key.Left,
        SDL_Keycode.SDLK_RIGHT => Engine.Key.Right,
        SDL_Keycode.SDLK_UP => Engine.Key.Up,
        SDL_Keycode.SDLK_DOWN => Engine.Key.Down,
        SDL_Keycode.SDLK_HOME => Engine.Key.Home,
        SDL_Keycode.SDLK_END => Engine.Key.End,
        _ => Engine.Key.None,
    };
}
