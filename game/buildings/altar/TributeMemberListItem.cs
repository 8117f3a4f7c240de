using Engine;

namespace Vostle;

/// <summary>The picture of one required monster. A tap on one that is missing says where to look for it.</summary>
public sealed class TributeMemberListItem : Component, IClick
{
    private static readonly Rgba pale = new(0.45f, 0.4f, 0.5f);

    private CharacterPersonality personality;
    private bool is_missing;

    public Image frame;
    public Image window;
    public Image monster;
    /// <summary>Stands before the monster in whose place it is given.</summary>
    public Image dummy;
    public AnimatedImage flame;
    public Image flash;

    public void Init(CharacterPersonality personality)
    {
        this.personality = personality;
        var def = CharacterDefStore.Get(personality);
        Get<CharacterPortrait>()!.Init(personality, false, 0);
        frame.Sprite = Skin.Sprite(Skin.CardName(def.rarity));
        Get<Tooltipped>()!.Init($"{CharacterDataHelpers.GetLocalizedString(personality)}/{def.tribe}", HorizontalAlignment.MIDDLE, VerticalAlignment.TOP, default);
    }

    public static string TellWhere(CharacterPersonality personality) =>
        CharacterDataHelpers.GetLocalizedString(personality) + (SpawnBoxSyncer.TellMaps(CharacterDefStore.Get(personality)) is { Length: > 0 } maps ? ": " + maps : "");

    public void Click(in PointerEvent e)
    {
        if (is_missing) LockTracker.Tell(TellWhere(personality) + (dummy.Owner.Active ? "\nA dummy can take its place" : ""), this);
    }

    /// <summary>All of it is pale if nobody in the bag can be given, and only the monster if a dummy can.</summary>
    public void ShowGiver(CharacterInstance? giver)
    {
        is_missing = giver?.def.personality != personality;
        dummy.Owner.Active = giver != null && is_missing;
        if (dummy.Owner.Active)
        {
            dummy.Sprite = CharacterDataHelpers.GetSprite(giver!.def.personality, 0);
            dummy.SetNativeSize();
        }
        flame.Owner.Active = false;
        frame.Color = window.Color = giver == null ? pale : Rgba.White;
        monster.Color = is_missing ? pale : Rgba.White;
    }

    public void ShowGiven(bool is_burning)
    {
        is_missing = dummy.Owner.Active = false;
        flame.Owner.Active = is_burning;
        frame.Color = window.Color = Rgba.White;
        monster.Color = is_burning ? pale : Rgba.White;
    }

    /// <summary>The flame rises out of the ground.</summary>
    public void Ignite(float time)
    {
        flash.Color = Tone.Main;
        flash.Fade(0, time).Ease(EaseKind.OutQuad).Real();
        flame.Owner.SlideY(flame.Get<Rectangle>()!.Y, time / 2).From(-flame.frames[0].Height).Ease(EaseKind.OutBack).Real();
    }
}
