using Engine;

namespace Vostle;

/// <summary>What the card shows of its monster and its offer.</summary>
public sealed partial class RerollableDropItem
{
    /// <summary>Of the card, in canvas units.</summary>
    private const int height = 288, height_without_offer = 224;

    public Rectangle panel;
    public Ribbon ribbon;
    public Label drop_text;
    public Image stage;
    public CharacterPortrait drop_icon;
    public AnimatedImage sunburst;
    public AnimatedImage particles;
    public Label rarity_text;
    public TraitIconList trait_list;

    public SceneObject reroll_button_container;
    public SceneObject reroll_label_and_price_container;
    public Label reroll_button_label;
    public SceneObject reroll_price_container;
    public Label reroll_price_text;
    public Label reroll_confirm_label;
    public Label reroll_chance_text;
    public Image reroll_chance_rarity;
    public Label reroll_chance_name;
    public RollMeter roll_meter;
    /// <summary>The two answers to a reroll cover both buttons.</summary>
    public SceneObject success_flag;
    public SceneObject failure_flag;
    public Label old_rarity_text;
    public Label new_rarity_text;

    public CharacterInstance synced_character;
    public RerollStatus synced_status = RerollStatus.NONE;

    public void Resync() => Sync(synced_character, synced_status);

    public void Sync(CharacterInstance character, RerollStatus status)
    {
        (synced_character, synced_status) = (character, status);
        var rarity = character.def.rarity;
        drop_text.Text = CharacterDataHelpers.GetLocalizedString(character.def.personality);
        drop_icon.Init(character.def.personality, false, 0);
        drop_icon.image.Sprite = Enlarged.Of(CharacterDataHelpers.GetSprite(character.def.personality, 0)!);
        Dress(rarity);
        trait_list.Init(character.GetTraitsAndAbility(), character, Rgba.White, Rgba.White);

        success_flag.Active = status == RerollStatus.ROLL_SUCCESS;
        failure_flag.Active = status == RerollStatus.ROLL_FAIL;
        // Under the answer they would shine through while it fades.
        reroll_button_container.Active = status == RerollStatus.NONE;
        keep_button.Owner.Active = status is RerollStatus.NONE or RerollStatus.ROLL_DISALLOWED;
        panel.Height = status == RerollStatus.ROLL_DISALLOWED ? height_without_offer : height;
        if (status == RerollStatus.ROLL_SUCCESS) ShowSuccess(rarity);
        else if (status == RerollStatus.ROLL_FAIL) ShowRolls(failure_flag, GetAccum(character).num_rerolls);
        else if (status == RerollStatus.NONE)
        {
            roll_meter.Init(GetAccum(character).num_rerolls);
            reroll_chance_rarity.Sprite = Skin.Sprite("rarity_tab_" + Skin.NameOf(rarity + 1));
            ShowRarity(reroll_chance_name, rarity + 1);
            SyncOffer();
        }
    }

    private void Dress(CharacterRarity rarity)
    {
        ribbon.Rarity = rarity;
        stage.Sprite = Skin.Sprite("stage_" + Skin.NameOf(rarity));
        ShowRarity(rarity_text, rarity);
        sunburst.Owner.Active = rarity >= CharacterRarity.EPIC;
        particles.Owner.Active = rarity >= CharacterRarity.LEGENDARY;
    }

    private void ShowSuccess(CharacterRarity rarity)
    {
        ShowRarity(old_rarity_text, rarity - 1);
        ShowRarity(new_rarity_text, rarity);
        ShowRolls(success_flag, roll_meter.num_filled_slots);
    }

    private static void ShowRolls(SceneObject flag, int num_rolls) => flag.GetInAll<RollMeter>()!.Init(num_rolls);

    private static void ShowRarity(Label text, CharacterRarity rarity) => (text.Text, text.Color) = (rarity.ToString(), Tone.Of(rarity));

    /// <summary>The offer follows the player's gems in every frame.</summary>
    private void SyncOffer()
    {
        var profile = VostleUtil.GetProfile();
        var rarity = synced_character.def.rarity;
        int price = profile.GetRerollPrice(rarity);
        reroll_chance_text.Write($"{(int)MathF.Round(profile.GetRerollChance(rarity) * 100)}%");
        reroll_price_container.Active = price > 0;
        if (price > 0) reroll_price_text.SetNumber(price);
        else reroll_button_label.Text = "FREE REROLL";
        reroll_button.Interactable = profile.data.gems >= price && activation_ttl <= 0;
    }

    /// <summary>The reroll button is red and asks until it is pressed again.</summary>
    private void ShowIntent()
    {
        reroll_confirm_label.Owner.Active = has_expressed_reroll_intent;
        reroll_label_and_price_container.Active = !has_expressed_reroll_intent;
        reroll_button.Get<RaisedFace>()!.Color = has_expressed_reroll_intent ? ButtonColor.RED : ButtonColor.VIOLET;
    }
}
