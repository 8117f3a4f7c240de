/*
 * Registers the community icon as a template, built anew by the lambda, and names it for a bench.
 */
using Engine;

namespace Vostle;

[Content]
public static class CommunityAdTemplate
{
    public static void Register() => Templates.Register("icons/discord_ad", static () =>
    {
        // Both are made ahead of the tree because the button and ConditionalIcon must hold the
        // same two objects.
        var (icon, label) = (Icon.Of("community"), Text.Caption("CHAT", Align.Centre, Tone.Main));
        var button = Buttons.Holding(ButtonColor.PLUM, icon.In(0, 1, 30, 20, "icon"), label.At(0, 21, 30, 6, "label"));
        return new("")
        {
            Rectangle.At(0, 0, 30, 32), new Group(), new ConditionalIcon { icon = icon, label = label }, new CommunityAd { button = button },
            button.Fill(name: "button"),
        };
    });
}

public sealed class CommunityAdBench : IconsBench
{
    protected override string[] Icons => ["discord_ad"];
}
