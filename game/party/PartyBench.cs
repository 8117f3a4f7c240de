using Engine;

namespace Vostle;

/// <summary>The party screen with five very different monsters.</summary>
public sealed class PartyBench : SceneTest
{
    private static readonly (CharacterPersonality kind, CharacterRarity rarity, string[] numbers, string price)[] samples =
    [
        (CharacterPersonality.TOAD,    CharacterRarity.COMMON,    ["LVL 31",  "1.2K", "8.4K", "310",  "0.85"], "18K"),
        (CharacterPersonality.MAGE,    CharacterRarity.RARE,      ["LVL 28",  "2.1K", "7.7K", "280",  "1.40"], "15K"),
        (CharacterPersonality.WARRIOR, CharacterRarity.EPIC,      ["LVL 28",  "720",  "5.9K", "1.4K", "1.05"], "9.4K"),
        (CharacterPersonality.TOAD,    CharacterRarity.LEGENDARY, ["LVL 30",  "640",  "6.1K", "1.9K", "1.10"], "9.4K"),
        (CharacterPersonality.WARRIOR, CharacterRarity.MASTER,    ["LVL 999", "999M", "999M", "999M", "12.95"], "999M"),
    ];

    public override void Open()
    {
        BenchPage.OpenGame(Fill);
        Until("the screen is there", static () => Objects.Find<PartyMembersList>() != null);
        Check("every pixel is whole", static () => CrookedPixels.Find() == null);
    }

    private static void Fill()
    {
        var screen = Objects.Find<PartyMembersList>()!;
        EngineUtil.DestroyAllChildren(screen.list_container);
        foreach (var (kind, rarity, numbers, price) in samples)
        {
            var column = Templates.Make<PartyMembersListItem>(screen.list_item_fab, screen.list_container);
            column.card.Sprite = Skin.Sprite(Skin.CardName(rarity));
            column.portrait.image.Sprite = CharacterDataHelpers.GetSprite(kind, 0);
            Label[] labels = [column.level_text, column.str_text, column.vit_text, column.int_text, column.spd_text];
            for (int i = 0; i < labels.Length; i++) labels[i].Text = numbers[i];
            column.level_up_button.price_view.gold_text.Text = price;
            for (int i = 6; i < 8; i++) column.trait_list.icons[i].Owner.Active = rarity == CharacterRarity.MASTER;
            int at = 0;
            foreach (var trait in (TraitID[])[TraitID.BURN, TraitID.ALLY, TraitID.CURE]) column.trait_list.icons[at++].Get<Image>()!.Sprite = TraitHelpers.GetIcon(trait);
        }
        screen.list_container.Children[^1].Get<PartyMembersListItem>()!.level_up_button.Get<QVButton>()!.Interactable = false;
    }
}
