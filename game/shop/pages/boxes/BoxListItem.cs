/*
 * Binds one machine of the shop to its box product. Init picks the pictures by bonus rarity, fills
 * the tabs with what is left and wires the two price buttons. A completed purchase starts
 * PullCeremony, which reads the monster from product.last_pulled and holds is_pulling up while it
 * runs; a completed reset only refreshes the capsules. Init must come before Force or a pull,
 * since both need product.
 */
using System.Globalization;
using Engine;

namespace Vostle;

/// <summary>One monster box: a machine full of capsules.</summary>
public sealed partial class BoxListItem : Component
{
    public IReadOnlyList<Sprite> machine_sprites;
    public IReadOnlyList<Sprite> inside_sprites;
    public IReadOnlyList<Sprite> blue_knob_frames;
    public IReadOnlyList<Sprite> red_knob_frames;
    public IReadOnlyList<Sprite> yellow_knob_frames;
    public AudioClip pull_clip;
    public Template capsule_fab;
    public SceneObject capsule_container;
    public QVButton shake_button;
    public SceneObject machine_walls;
    public SceneObject slot;
    public Label title;
    public Image machine_image;
    public Image inside_image;
    public IReadOnlyList<GachaRemainingTab> remaining_text;
    public GachaRemainingTab bonus_text;
    public AnimatedImage knob;
    public ShopButton pull_button;
    public ShopButton reset_button;
    public Label sale_label;
    public CreatureBoxProduct? product;

    protected override void Started() => shake_button.OnClick += Shake;

    public void Init(CreatureBoxProduct product, CreatureBoxResetProduct reset_product, Blocker? blocker)
    {
        this.product = product;
        var box = product.GetGachapon();
        var bonus = product.GetBonusRarity();
        title.Text = product.GetMetadata("title");
        // Counts from EPIC, so an EPIC bonus gives 0, the first machine. A bonus below EPIC or
        // past the end of the sprite lists makes the lookup throw.
        int machine = (int)bonus - (int)CharacterRarity.EPIC;
        (machine_image.Sprite, inside_image.Sprite) = (machine_sprites[machine], inside_sprites[machine]);
        knob.frames = bonus switch { CharacterRarity.EPIC => blue_knob_frames, CharacterRarity.LEGENDARY => red_knob_frames, _ => yellow_knob_frames };
        knob.Stop();

        bonus_text.Init(box, bonus, is_bonus: true);
        // Goes by the quantity of a full box, so the tab of a sold-out rarity stays. At least one
        // kind must have had capsules, or Min throws below.
        var rarities = box.capsules.Where(static capsule => capsule.og_quantity > 0).Select(static capsule => capsule.id).ToList();
        for (int i = 0; i < remaining_text.Count; i++)
        {
            // Tabs run upwards from the lowest rarity: with rarities 1 to 3 and four tabs, the
            // first three show 1, 2 and 3, and the fourth is switched off.
            int rarity = rarities.Min() + i;
            remaining_text[i].Owner.Active = rarity <= rarities.Max();
            if (rarity <= rarities.Max()) remaining_text[i].Init(box, (CharacterRarity)rarity, is_bonus: false);
        }

        pull_button.Init(product, is_bought =>
        {
            if (is_bought) RunPullCeremony();
        }, null, blocker);
        decimal full = product.og_price.Amount, now = product.Price.Amount;
        // The parent is the whole sticker, so a product at full price shows no empty badge.
        sale_label.Owner.Parent!.Active = full != now;
        if (full != now) sale_label.Text = string.Create(CultureInfo.InvariantCulture, $"{MathF.Round(product.Discount * 100)}% off");
        reset_button.Init(reset_product, is_bought =>
        {
            if (!is_bought) return;
            VostleAnalytics.GachaReset(product.Id);
            SyncCapsules();
        }, null, blocker);
        SyncCapsules();
    }

    /// <summary>Decides which monster comes out next.</summary>
    public void Force(CharacterPersonality personality, IReadOnlyList<TraitID>? traits) => product!.Force(personality, traits);
}
