/*
 * Writes one monster kind into the labels of a prepared row. Vitality, strength and intelligence
 * are multiplied by the power of the rarity, while speed is shown as a word.
 */
using Engine;

namespace Vostle;

/// <summary>A kind of monster with the numbers of its first level.</summary>
public sealed class MonstersGuideListItem : Component
{
    public CharacterPortrait portrait;
    public Label name_text;
    public Label class_text;
    public Label vit_text;
    public Label str_text;
    public Label int_text;
    public Label spd_text;
    public Label dimension_text;

    public void Init(CharacterDef def)
    {
        int power = CharacterDataHelpers.ToPowerMulti(def.rarity);
        portrait.Init(def.personality, true, 0);
        name_text.Text = CharacterDataHelpers.GetLocalizedString(def.personality);
        name_text.Color = def.rarity > CharacterRarity.COMMON ? Tone.Of(def.rarity) : Tone.Main;
        class_text.Text = def.@class.ToString();
        vit_text.Text = Write("VIT", power * def.vit);
        str_text.Text = Write("STR", power * def.str);
        int_text.Text = Write("INT", power * def.@int);
        // Only exactly 1 and 1.5 have words of their own; every other speed reads HI.
        spd_text.Text = Write("SPD", def.atk_spd switch { 1 => "LOW", 1.5m => "MED", _ => "HI" });
        // The label is hidden for a kind from dimension 0 without an alliance.
        dimension_text.Owner.Active = def.first_dimension >= 1 || def.alliance != CharacterAlliance.NONE;
        // The index counts from 0 and the player from 1, so first_dimension 1 reads "Dimension
        // 2+". A dimension takes precedence over an alliance.
        dimension_text.Text = def.first_dimension >= 1 ? $"Dimension {def.first_dimension + 1}+" : CharacterDataHelpers.GetLocalizedString(def.alliance);
    }

    private static string Write(string heading, object value) => $"<color=#{CharacterDataHelpers.ToHex(Tone.Off)}>{heading}</color>\n{value}";
}
