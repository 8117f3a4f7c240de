/*
 * Builds the "opening_cutscene" template: a dark ground, the frames and, last, the question that
 * covers them. Frame wires the parts of one picture into a CutsceneFrame, and Build hands all
 * frames and the question's parts to OpeningCutscene, which connects the taps when it starts. The
 * first frame alone begins active; each later one is switched on when its forerunner is left.
 */
using Engine;

namespace Vostle;

/// <summary>The opening story: pictures with a line each. Under the first one a hand shows how they go on.</summary>
[Content]
public static class CutsceneTemplate
{
    public static void Register() => Templates.Register("opening_cutscene", Build);

    private static SceneObject Build()
    {
        var (yes, no) = (Buttons.Main("Yes"), Buttons.Door("No"));
        // The same land as in frame 0, so the landscape stays when the question fades away.
        // OpeningCutscene tints this copy alone.
        var dusk = StoryPictures.Land(0, "consent_bg");
        var dark = Skin.Fill(Tone.Outline);
        // A tap beside the question must not turn the first picture unseen.
        dark.TakesTouches = true;
        // The page needs a Group of its own: DismissConsent fades and locks the question through
        // it, while the root's Group serves the fade of the whole story.
        var question = new SceneObject("consent_page")
        {
            Rectangle.Fill(), new Group(), dark.Fill(), dusk,
            new SceneObject("page")
            {
                Rectangle.Middle(PlayInterface.width, PlayInterface.height),
                Plates.Dialog(Ribbon.Heading("The story")).At(28, 186, 214, 86).With(
                    Text.Lines(Texts.Get("CUTSCENE_QUESTION"), Align.Top, Tone.Main).At(14, 22, 186, 22, "question"),
                    no.At(14, 48, 72, 27, "no_button"), yes.At(94, 48, 106, 27, "yes_button")),
            },
        };
        // ToList matters: Select is lazy, and the list is read twice below. Without it the second
        // reading would build other frames than those given to OpeningCutscene.
        var frames = Enumerable.Range(0, StoryPictures.count).Select(Frame).ToList();
        return new("")
        {
            Rectangle.Fill(), new Group(), new Image { Color = Tone.Outline, TakesTouches = true },
            new OpeningCutscene { frames = frames, consent_page = question, consent_bg = dusk, yes_button = yes, no_button = no },
            new SceneObject("frames") { Rectangle.Fill(), frames.Select(static frame => frame.Owner) },
            question,
        };
    }

    /// <summary>One picture of the story. Behind the land that drifts stands the same one at rest, so that no edge shows.</summary>
    private static CutsceneFrame Frame(int i)
    {
        var land = new SceneObject("land") { Rectangle.Fill() };
        // The picture sits inside land so that two movements don't collide: CutsceneFrame may
        // slide the picture while FallingStar shakes the holder.
        var (picture, backdrop, hint) = (StoryPictures.Alive(i, land), StoryPictures.Land(i, "background"), Pointer().Hidden());
        land.Add(picture);
        var (group, button) = (new Group(), new QVButton { dim_children = false });
        var frame = new CutsceneFrame
        {
            image = picture.Get<Image>()!, background = backdrop.Get<Image>()!, button = button, canvas_group = group, continue_pointer = hint,
        };
        // The object isn't kept in a variable, since adding frame to it makes it reachable as
        // frame.Owner, which Build uses.
        _ = new SceneObject($"frame_{i}", active: i == 0)
        {
            Rectangle.Fill(), group, new Image { Color = Rgba.Clear, TakesTouches = true }, button, frame,
            new SceneObject("window") { Rectangle.Middle(PlayInterface.width, PlayInterface.height).Clipping(), backdrop, land, Words(i) }, hint,
        };
        // Below the first picture a hand shows that a tap leads on.
        if (i == 0) frame.Owner.Add(Hand());
        return frame;
    }

    private static SceneObject Words(int i)
    {
        var words = Text.Ringed(Texts.Get($"CUTSCENE_{i}"));
        words.Wraps = true;
        return words.At(25, 372, 220, 30, "words");
    }

    private static SceneObject Hand()
    {
        // The hand takes no touches, so a tap on it still reaches the frame's button.
        var hand = new Image { TakesTouches = false }.From(0.5f, 0, 0, 28, 30, 40, "hand");
        hand.Add(new AnimatedImage { frames = Sprites.Frames("gui_atlas", "pointer_tapping"), fps = 10, use_unscaled_time = true });
        return hand;
    }

    private static SceneObject Pointer()
    {
        // Frame hides the arrow, and CutsceneFrame shows it after 5 seconds.
        var arrow = new Image { Sprite = Enlarged.Of(Skin.Sprite("icon_continue")) };
        var pointer = arrow.From(0.5f, 0, 0, 8, 18, 10, "continue_pointer");
        pointer.Add(new Nodding());
        return pointer;
    }
}
