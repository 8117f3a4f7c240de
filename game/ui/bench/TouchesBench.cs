/*
 * Puts a draggable card and a ring for each finger on an empty page, then drags the card by itself
 * and waits until it has followed. Dragged moves the card from pointer events, while Rings reads
 * the touches anew each frame and writes the first one into the note that Open shares with it.
 */
using System.Numerics;
using Engine;

namespace Vostle;

/// <summary>Every finger wears a ring; the card can be dragged about.</summary>
public sealed class TouchesBench : SceneTest
{
    public override void Open()
    {
        var page = BenchPage.Open();
        var told = Text.Body("Press anywhere");
        var card = new SceneObject("card")
        {
            Rectangle.At(100, 200, 70, 50), Skin.Card(CharacterRarity.RARE), new Dragged(), Text.Title("Drag me", Align.Centre).Fill(name: "text"),
        };
        page.Add([Plates.Note(told).At(6, 60, 258, 18), card]);
        page.Add(new Rings { told = told });
        // Taken before the drag step, since the last wait measures the way from here.
        float before = card.X;
        // Starts in the middle of the card, 100 + 70 / 2 and 200 + 50 / 2, and goes 40 units along
        // both axes; the wait checks only X, to within one unit.
        Step("drag", static () => Host.Current!.Drag(BenchPage.Point(135, 225), BenchPage.Point(175, 265)));
        Until("it has moved", () => MathF.Abs(card.X - before - 40) < 1, 1);
    }

    private sealed class Dragged : Component, IDrag
    {
        /// <summary>
        /// Where the card was when the drag began. Drag adds the whole way to it, so rounding can't
        /// pile up from event to event.
        /// </summary>
        private Vector2 start;

        public void DragBegin(in PointerEvent e) => start = Owner.Position;

        /// <summary>Two pixels of the screen are one unit here.</summary>
        public void Drag(in PointerEvent e) => Owner.Position = start + (e.Position - e.Start) / 2;
    }

    private sealed class Rings : Component, IFrame
    {
        private readonly List<SceneObject> rings = [];

        public Label told;

        public void Frame(float dt)
        {
            // Rings are made up to the highest number of fingers seen and then kept; those beyond
            // the present count are only switched off.
            var touches = Input.Touches;
            while (rings.Count < touches.Count) rings.Add(Templates.Place(Skin.GoldRing().At(0, 0, 24, 24, "ring"), Owner));
            for (int i = 0; i < rings.Count; i++)
            {
                rings[i].Active = i < touches.Count;
                // Counts from the middle of the screen, halves pixels into units and shifts by
                // half of the ring's 24 units. A touch in the very middle gives (-12, 12).
                if (i < touches.Count) rings[i].Position = (touches[i].Position - new Vector2(Screen.Width, Screen.Height) / 2) / 2 + new Vector2(-12, 12);
            }
            if (touches.Count > 0) told.Text = $"{touches[0].Phase} at {touches[0].Position.X:0}, {touches[0].Position.Y:0}, tap {touches[0].Taps}";
        }
    }
}
