using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using SDL;
using static SDL.SDL3;

namespace Engine;

/// <summary>
/// X11 tells of every press and release twice: for the mouse, and for the pointer that all mice move. When a window manager looks at each click first,
/// the second pair comes only after the first one, and would count as another click.
/// </summary>
internal sealed class ClickCopies
{
    private const int GenericEvent = 35, Press = 4, Release = 5;

    /// <summary>Buttons with higher numbers are notches of the wheel. Several of them may come in the same millisecond, each once.</summary>
    private const int LastButton = 3;

    /// <summary>Milliseconds by which a copy is late at most.</summary>
    private const uint Latest = 10_000;

    private static readonly ClickCopies heard = new();

    private readonly uint?[] times = new uint?[2 * (LastButton + 1)];

    /// <summary>Lets SDL hear each event once. To be called before SDL opens its display; elsewhere than on X11 nothing happens.</summary>
    public static unsafe void Ignore() => SDL_SetX11EventHook(&Hear, 0);

    /// <summary>Whether this event was heard before. The time is the display's own, in milliseconds, and begins anew after some weeks.</summary>
    public bool Knows(bool isDown, int button, uint time)
    {
        ref var last = ref times[button * 2 + (isDown ? 1 : 0)];
        if (last - time < Latest) return true;
        last = time;
        return false;
    }

    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    private static unsafe SDLBool Hear(nint data, nint message)
    {
        var e = (Message*)message;
        if (e->Type != GenericEvent || e->Kind is not (Press or Release) || e->Data == null || e->Data->Button > LastButton) return true;
        return !heard.Knows(e->Kind == Press, e->Data->Button, (uint)e->Data->Time.Value);
    }

    /// <summary>The beginning of X11's XGenericEventCookie.</summary>
    [StructLayout(LayoutKind.Sequential)]
    private unsafe struct Message
    {
        public int Type;
        public CULong Serial;
        public int IsSent;
        public nint Display;
        public int Extension, Kind;
        public uint Cookie;
        public Click* Data;
    }

    /// <summary>The beginning of X11's XIDeviceEvent.</summary>
    [StructLayout(LayoutKind.Sequential)]
    private struct Click
    {
        public int Type;
        public CULong Serial;
        public int IsSent;
        public nint Display;
        public int Extension, Kind;
        public CULong Time;
        public int Device, Source, Button;
    }
}
