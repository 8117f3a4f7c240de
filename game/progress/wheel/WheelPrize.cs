/*
 * Turns a drawn slice into a panel: Show picks the picture and the caption by the kind of prize,
 * writes the quantity, sets a stage for the rarity, and slides the panel from the given point to
 * its resting place. Nothing is paid here; WheelOfWoe.Payout does that. WheelTemplate.Prize fills
 * the fields and hides the panel until Show activates it.
 */
using System.Numerics;
using Engine;

namespace Vostle;

/// <summary>Names what was won, large below the wheel, while its lamps flash.</summary>
public sealed class WheelPrize : Component
{
    private const float pop_time = 0.3f;
    private const int num_sparks = 24;

    public Image stage;
    public Image picture;
    public Label quantity_text;
    public Label name_text;
    public SparkBurst burst;
    public AudioClip win_clip;

    /// <param name="from">Where it stood on the wheel.</param>
    public void Show(WheelSliceDef def, Vector2 from)
    {
        // Gold, gems and keys keep this rarity for the stage and the sparks; the default arm
        // overwrites it through Introduce.
        var rarity = CharacterRarity.LEGENDARY;
        (picture.Sprite, name_text.Text) = def.prize switch
        {
            PrizeID.KEY => (Skin.Sprite("tower_key"), "Tower key"),
            PrizeID.SMALL_GEM => (Skin.Sprite("gems_tiny"), "Gems"),
            PrizeID.LARGE_GEM => (Skin.Sprite("gems_small"), "Gems"),
            PrizeID.SMALL_GOLD or PrizeID.LARGE_GOLD => (Skin.Sprite("coins_large"), "Gold"),
            _ => Introduce(CharacterDefStore.Get(PrizeIDHelpers.ToPersonality(def.prize)), out rarity),
        };
        quantity_text.Text = "+" + NumberAbbreviator.Suffix(def.quantity, 3);
        stage.Sprite = Skin.Sprite("stage_" + Skin.NameOf(rarity));
        Owner.Active = true;
        Owner.ScaleTo(1, pop_time).From(new Vector2(0.2f)).Ease(EaseKind.OutBack).Real();
        // Read before the next line moves the panel, for this is where the slide has to end.
        var place = Get<Rectangle>()!.Anchored;
        Owner.WorldPosition = from;
        Owner.Slide(place, pop_time).Real();
        burst.Fire(Tone.Of(rarity), num_sparks);
        EngineUtil.GetAudioPlayer()?.PlayFanfare(win_clip, 1);
    }

    private static (Sprite?, string) Introduce(CharacterDef monster, out CharacterRarity rarity)
    {
        rarity = monster.rarity;
        return (CharacterDataHelpers.GetSprite(monster.personality, 0), CharacterDataHelpers.GetLocalizedString(monster.personality));
    }
}
