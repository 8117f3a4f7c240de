/*
 * Lists the clickable parts of the interface as named pictures and draws them from a few
 * rectangles each. All yields the names at once with a function that draws later, looping over
 * colours and states. Button, Tab, CurrentTab, Switch and CheckBox each start an empty picture and
 * lay dark outline, body and highlights over one another, so later strokes must stay later. Pixels
 * that no stroke touches are left empty, which gives the stepped corners.
 */
using Engine;

namespace Assets;

/// <summary>
/// Buttons, tabs and switches. The picture of a state is called like the button with the state behind it: "button_green",
/// "button_green_highlighted", "button_green_pressed", "button_green_disabled". All states fill the same rectangle.
/// </summary>
public sealed class ButtonArt : IArtSource
{
    /// <summary>
    /// The lower-cased member names become the endings of picture names, so renaming a member
    /// renames pictures.
    /// </summary>
    private enum State { Normal, Highlighted, Pressed, Disabled }

    private static readonly (string Name, uint[] Ramp)[] buttons =
        [("green", Palette.Green), ("gold", Palette.Gold), ("blue", Palette.Blue), ("red", Palette.Red), ("plum", Palette.Plum), ("violet", Palette.Violet)];

    private static readonly uint[] ink = Palette.Ink;

    public string Texture => "main";

    public IEnumerable<Art> All()
    {
        // The drawing functions run after the loop has moved on. That works because foreach gives
        // each pass its own colour, ramp and state to capture.
        foreach (var (colour, ramp) in buttons)
            foreach (var state in Enum.GetValues<State>())
                yield return new(Shelves.Gui, Name("button_" + colour, state), () => Button(ramp, state)) { Border = 6 };
        foreach (var state in Enum.GetValues<State>())
            yield return new(Shelves.Gui, Name("tab", state), () => state == State.Disabled ? CurrentTab() : Tab(state)) { Border = 5 };
        foreach (bool on in (bool[])[true, false])
        {
            yield return new(Shelves.Gui, on ? "switch_on" : "switch_off", () => Switch(on, pressed: false));
            yield return new(Shelves.Gui, on ? "switch_on_pressed" : "switch_off_pressed", () => Switch(on, pressed: true));
            yield return new(Shelves.Gui, on ? "check_box_on" : "check_box_off", () => CheckBox(on));
        }
    }

    private static string Name(string button, State state) => state == State.Normal ? button : $"{button}_{state.ToString().ToLowerInvariant()}";

    private static Picture Button(uint[] ramp, State state)
    {
        const int width = 14, height = 14;
        var button = new Picture(width, height);
        if (state == State.Highlighted)
        {
            // The light rectangle fills the whole picture and the body sits one pixel inside it,
            // so the button keeps its size and shows a rim.
            button.Stepped(0, 0, width, height, Palette.Text, 2, 1);
            Body(button, 1, 1, width - 2, height - 2, ramp, Palette.Mix(ramp[2], ramp[3], 0.35f), ramp[4], ramp[4]);
        }
        else if (state == State.Pressed)
        {
            // Starting at row 2 sinks the button by the height of the lip, which is left out here.
            // The two empty rows on top keep the picture as large as in the other states.
            button.Stepped(0, 2, width, height - 2, ink[0], 2, 1);
            button.Stepped(1, 3, width - 2, height - 4, ramp[1], 1);
            button.Row(2, 3, width - 4, ramp[0]);
            button.Row(2, height - 2, width - 4, ramp[2]);
        }
        else if (state == State.Disabled) Body(button, 0, 0, width, height, Palette.Grey, Palette.Grey[2], Palette.Grey[3], 0);
        else Body(button, 0, 0, width, height, ramp, ramp[2], ramp[3], ramp[4]);
        return button;
    }

    /// <summary>A face over a darker lip, which shows in the last two rows.</summary>
    private static void Body(Picture button, int x, int y, int width, int height, uint[] ramp, uint face, uint top, uint glint)
    {
        // Three layers, each covering the last. At a height of 14 the outline takes rows 0 to 13,
        // the lip 1 to 12 and the face 1 to 10, so the lip remains visible in rows 11 and 12.
        button.Stepped(x, y, width, height, ink[0], 2, 1);
        button.Stepped(x + 1, y + 1, width - 2, height - 2, ramp[0], 1);
        button.Stepped(x + 1, y + 1, width - 2, height - 4, face, 1);
        button.Row(x + 2, y + 1, width - 4, top);
        button.Row(x + 2, y + height - 4, width - 4, ramp[1]);
        // The glint overwrites the start of the top row, so it comes after it. A glint of 0, as
        // for disabled buttons, draws nothing.
        button.Row(x + 2, y + 1, 2, glint);
        button.Dot(x + 2, y + 2, glint);
    }

    /// <summary>A tab that can be chosen lies a little lower and darker than the current one.</summary>
    private static Picture Tab(State state)
    {
        const int width = 14, height = 17;
        bool lit = state == State.Highlighted;
        var tab = new Picture(width, height);
        // The rectangle begins at row 2 but keeps the full height, so its last two rows, the ones
        // that step in, fall outside the picture and are cut. The sides thus run straight to the
        // bottom.
        tab.Stepped(0, 2, width, height, ink[0], 2, 1);
        tab.Stepped(1, 3, width - 2, height, lit ? ink[3] : ink[1], 1);
        tab.Row(2, 3, width - 4, lit ? ink[5] : state == State.Pressed ? ink[0] : ink[3]);
        tab.Row(0, height - 1, width, ink[0]);
        return tab;
    }

    /// <summary>The current tab cannot be pressed, so its look is the disabled one: golden edge, open towards the panel below.</summary>
    private static Picture CurrentTab()
    {
        const int width = 14, height = 17;
        var tab = new Picture(width, height);
        // Three extra rows push the stepped lower end out of the picture. This tab starts at row
        // 0, two rows higher than the others.
        tab.Stepped(0, 0, width, height + 3, ink[0], 2, 1);
        tab.Stepped(1, 1, width - 2, height + 2, ink[2], 1);
        tab.Row(2, 1, width - 4, Palette.Gold[3]);
        tab.Row(1, 2, width - 2, Palette.Gold[2]);
        return tab;
    }

    private static Picture Switch(bool on, bool pressed)
    {
        // Both ramps need at least four shades: ground is read at 1 to 3, and knob at one step
        // either side of face, so at 0 to 3.
        uint[] ground = on ? Palette.Green : [ink[0], ink[0], ink[1], ink[1]], knob = on ? [.. Palette.Cream, Palette.Text] : Palette.Plum;
        var picture = new Picture(28, 14);
        picture.Stepped(0, 0, 28, 14, ink[0], 2, 1);
        picture.Stepped(1, 1, 26, 12, ground[pressed ? 1 : 2], 1);
        picture.Row(2, 1, 24, ground[1]);
        picture.Row(2, 12, 24, ground[3]);
        // The digit 4 picks the fifth entry, so the zeros before it only fill places. The word
        // stands on the side that the knob leaves free.
        if (on) picture.Grid(4, 5, "444.4..4/4.4.44.4/4.4.4.44/4.4.4..4/444.4..4", [0, 0, 0, 0, Palette.Text]);
        else picture.Grid(15, 5, "444.444.444/4.4.4...4../4.4.44..44./4.4.4...4../444.4...4..", [0, 0, 0, 0, Palette.Muted]);
        int x = on ? 15 : 1, face = pressed ? 1 : 2;
        picture.Stepped(x - 1, 0, 14, 14, ink[0], 2, 1);
        picture.Stepped(x, 1, 12, 12, knob[face], 1);
        picture.Row(x + 1, 1, 10, knob[face + 1]);
        picture.Row(x + 1, 12, 10, knob[face - 1]);
        picture.Column(x + 4, 4, 6, knob[face - 1]);
        picture.Column(x + 7, 4, 6, knob[face - 1]);
        return picture;
    }

    /// <summary>A golden rim asks for the tap, a green face says that it is done.</summary>
    private static Picture CheckBox(bool on)
    {
        const int size = 25;
        var box = new Picture(size, size);
        box.Stepped(0, 0, size, size, ink[0], 2, 1);
        // From the outside in: dark edge, a rim two pixels wide, a dark line, then the face from
        // pixel 4 on.
        box.Stepped(1, 1, size - 2, size - 2, on ? Palette.Green[1] : Palette.Gold[2], 1);
        box.Row(2, 1, size - 4, on ? Palette.Green[3] : Palette.Gold[3]);
        box.Stepped(3, 3, size - 6, size - 6, ink[0], 1);
        box.Stepped(4, 4, size - 8, size - 8, on ? Palette.Green[2] : ink[1], 1);
        if (on) box.Lay(Drawing.Picture("........ww/.......www/......www./www..www../.wwwwww.../..wwww..../...ww.....").Ringed(Palette.Green[0]), 6, 8);
        return box;
    }
}
