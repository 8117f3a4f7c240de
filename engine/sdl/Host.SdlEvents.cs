using SDL;
using static SDL.SDL3;

namespace Engine;

public sealed partial class Host
{
    /// <summary>Takes over what the window has heard since the last frame.</summary>
    private unsafe void PumpEvents()
    {
        SDL_Event e;
        while (SDL_PollEvent(&e))
            switch (e.Type)
            {
                case SDL_EventType.SDL_EVENT_QUIT or SDL_EventType.SDL_EVENT_WINDOW_CLOSE_REQUESTED: App.Quit(); break;
                case SDL_EventType.SDL_EVENT_WINDOW_FOCUS_LOST:
                    App.TellLeaving();
                    // The button may be let go outside: nothing may stay pressed.
                    Input.Push(new(InputKind.Cancel, Input.Mouse, Input.Pointer));
                    break;
                case SDL_EventType.SDL_EVENT_RENDER_DEVICE_RESET:
                    // The graphics card has forgotten every picture, say after the computer slept.
                    (painter as CardPainter)?.Release();
                    window!.Release();
                    break;
                case SDL_EventType.SDL_EVENT_RENDER_DEVICE_LOST:
                    (painter as CardPainter)?.Release();
                    window!.Renew();
                    break;
                default: HearInput(e); break;
            }
        window!.IsTypedInto = TextField.Focused != null;
    }
}
