using Engine;

namespace Vostle;

/// <summary>The picture of one required monster.</summary>
public sealed class TributeMemberListItem : Component
{
    private const float palest = 0.3f;
    private static readonly Rgba pale = new(0.45f, 0.4f, 0.5f);

    private CharacterPersonality personality;
    private Image? leaving;

    public Image frame;
    public Image window;
    public Image monster;
    /// <summary>The dummy that is given in the monster's place, drawn before it.</summary>
    public Image dummy;
    /// <summary>The light in which a given monster fades away.</summary>
    public Image light;
    public Embers sparks;
    public Image flash;

    public void Init(CharacterPersonality personality)
    {
        this.personality = personality;
        var def = CharacterDefStore.Get(personality);
        Get<CharacterPortrait>()!.Init(personality, false, 0);
        frame.Sprite = Skin.Sprite(Skin.CardName(def.rarity));
        // Neighbours' sparks do not rise in step.
        sparks.time = Owner.SiblingIndex;
        string tip = $"{CharacterDataHelpers.GetLocalizedString(personality)}/{def.tribe}";
        Get<Tooltipped>()!.Init(tip, HorizontalAlignment.MIDDLE, VerticalAlignment.TOP, default);
    }

    /// <summary>Before the sacrifice: all of the picture is pale if nobody in the bag can be given, and only the monster if a dummy can.</summary>
    public void ShowGiver(CharacterInstance? giver)
    {
        ShowDummy(giver);
        light.Owner.Active = sparks.Owner.Active = false;
        frame.Color = window.Color = giver == null ? pale : Rgba.White;
        monster.Color = giver?.def.personality == personality ? Rgba.White : pale;
    }

    private void ShowDummy(CharacterInstance? giver)
    {
        dummy.Owner.Active = giver != null && giver.def.personality != personality;
        if (!dummy.Owner.Active) return;
        dummy.Sprite = CharacterDataHelpers.GetSprite(giver!.def.personality, 0);
        dummy.SetNativeSize();
    }

    /// <summary>After the sacrifice: shows who was given, be it the monster or a dummy in its place.</summary>
    public void ShowGiven(bool is_leaving, CharacterInstance? giver)
    {
        ShowDummy(giver);
        light.Owner.Active = sparks.Owner.Active = is_leaving;
        (leaving, frame.Color, window.Color) = (dummy.Owner.Active ? dummy : monster, Rgba.White, Rgba.White);
        (dummy.Color, monster.Color) = (Rgba.White, dummy.Owner.Active ? Rgba.Clear : Rgba.White);
    }

    /// <param name="gone">How far the monster has gone, from 0 to 1. Even then it can still be recognised.</param>
    public void Fade(float gone) => (leaving ?? monster).Color = Rgba.White with { A = 1 - gone * (1 - palest) };

    /// <summary>A flash for a monster that has just been given.</summary>
    public void Shine(float time)
    {
        flash.Color = Tone.Main;
        flash.Fade(0, time).Ease(EaseKind.OutQuad).Real();
    }
}
