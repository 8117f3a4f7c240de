/*
 * Compares the words on an open bench screen with a table of expected ones and puts every
 * difference into one message. Each row comes from On, which ties a screen type and a label to a
 * delayed read, so the table can be built while no screen is open. FindWrong takes the rows whose
 * type is exactly that of the given screen, reads them, and accepts equal text or a case-sensitive
 * wildcard match; a screen without rows yields "". The reads search the live components and not
 * the object passed in, so the scene has to run first, as BenchTests does.
 */
using System.IO.Enumeration;
using System.Runtime.CompilerServices;
using System.Text.RegularExpressions;
using Engine;
using Vostle;

namespace Tests;

/// <summary>What the screens of the bench say: each number comes from its own place, and each word in its own moment.</summary>
internal static partial class ScreenTexts
{
    /// <summary>A label, or the same one in every row of a list.</summary>
    private sealed record Line(Type Screen, string Label, Func<string> Read, string Text);

    /// <summary>In a text "/" ends a line, ";" a row, and "*" stands for what the clock or chance decides.</summary>
    private static readonly Line[] lines =
    [
        On<HudBench, ResourcesHUD>(static x => x.gold_text,                                     "99,999,999"),
        On<HudBench, ResourcesHUD>(static x => x.gems_text,                                     "1234567"),
        On<HudBench, ResourcesHUD>(static x => x.tickets_text,                                  "12345"),
        On<PartyBench, MapView>(static x => x.highest_map_idx_text,                             "Best: 1"),
        On<PartyBench, MapView>(static x => x.highest_outpost_idx_text,                         "Next: 6"),
        On<PartyBench, LockedButton>(static x => x.reason_label,                                "Buildings / Map 13; Quests / Map 6"),
        On<PartyBench, PartyMembersListItem>(static x => x.level_text,                          "3; 12"),
        On<TraitFiringsBench, PartyMembersListItem>(static x => x.level_text,                   "160; 64; 49; 28; 31"),
        On<TraitFiringsBench, CharacterLevelPriceView>(static x => x.consumption_quantity_text, "3"),
        On<RunningEffectsBench, FastTravelUI>(static x => x.tower_label,                        "TOWER / Map 50"),
        On<TravelHomeBench, FastTravelUI>(static x => x.tower_label,                            "TOWER"),
        On<TravelHomeBench, FastTravelUI>(static x => x.furthest_map_price_text,                "10"),
        On<TravelHomeBench, FastTravelUI>(static x => x.furthest_outpost_price_text,            "25K"),
        On<JourneyBench, TravelModifierControls>(static x => x.push_toggle_label,               "PUSH / MODE"),
        On<JourneyBench, TravelModifierControls>(static x => x.pause_toggle_label,              "PAUSE"),

        On<MonsterBench, CharacterStatsPager>(static x => x.name_text,               "Rat"),
        On<MonsterBench, CharacterStatsPager>(static x => x.tribe_text,              "BEAST/WARRIOR"),
        On<MonsterBench, CharacterStatsPager>(static x => x.rarity_text,             "COMMON"),
        On<MonsterBench, CharacterHeadshot>(static x => x.level_text,                "LVL 3"),
        On<MonsterBench, CharacterLevelPriceView>(static x => x.gold_text,           "76"),
        On<MonsterBench, CharacterInfo>(static x => x.lock_text,                     "LOCK"),
        On<DropCardBench, RerollableDropItem>(static x => x.reroll_chance_text,      "30%"),
        On<DropCardBench, RerollableDropItem>(static x => x.reroll_price_text,       "5"),
        On<CollectionEndBench, InventoryExpanderSlot>(static x => x.num_slots_label, "+3 slots"),
        On<CollectionEndBench, InventoryExpanderSlot>(static x => x.price_view.text, "50"),
        On<CollectionEndBench, LockedInventorySlot>(static x => x.upgrade_note,      "Barracks / LVL 4"),

        On<OfflineProgressBench, OfflineProgressDialog>(static x => x.header,    "WHILE YOU WERE OUT (12.0+ hours)"),
        On<OfflineProgressBench, OfflineProgressDialog>(static x => x.gold_text, "4.82M"),
        On<OfflineProgressBench, OfflineProgressDialog>(static x => x.skip_ad_button.Owner.GetInAll<CurrencyView>()?.text, "30"),
        On<OfflineProgressBench, FoundListItem>(static x => x.no_room_text,      "No / room"),
        On<ThreeDaysAwayBench, OfflineProgressDialog>(static x => x.gold_text,   "708K"),
        On<DailyQuestsBench, DailyQuestsList>(static x => x.countdown_text,      "11:59:* left"),
        On<DailyQuestsBench, DailyQuestsList>(static x => x.meta_claim_text,     "CLAIM"),
        On<DailyPresentBench, DailyQuestsList>(static x => x.meta_claim_text,    "CLAIMED"),
        On<EpicQuestsBench, AchievementListItem>(static x => x.requirements_txt, "Raise a monster to level 55; *; Raise a Legendary to level 125; Peel 80 stickers; *; Consume 500 monsters"),
        On<WheelKeyBench, SliceToken>(static x => x.chance_label,                "20%; 10%; 15%; 2%; 28%; 25%"),
        On<WheelKeyBench, SliceToken>(static x => x.quantity_label,              "1; 15; 4M; 1; 400K; 5"),
        On<StickerDoublersBench, StickerDoubler>(static x => x.label,            "STICKER DOUBLER / Watch ad for 2.21K more gold.; STICKER DOUBLER / Watch ad for 1 more gem."),

        On<TowerEntryBench, TowerEntryScene>(static x => x.heading,                    "TOWER OFFENSE 2|19"),
        On<TowerEntryBench, TowerEntryScene>(static x => x.level_description,          "It is very hot up here*"),
        On<TowerEntryBench, TowerEntryScene>(static x => x.time_remaining_text,        "MORE KEYS *:*:*"),
        On<TowerEntryBench, TowerEntryScene>(static x => x.enter_price_text,           "1/1"),
        On<TowerWithoutKeyBench, TowerEntryScene>(static x => x.enter_price_text,      "33"),
        On<AscentBench, AscentConsentScene>(static x => x.benefits_heading,            "BENEFITS of dimension 2"),
        On<PortalBench, AetherEntryScene>(static x => x.time_remaining_text,           "EVENT ENDS *:*:*"),
        On<PortalWithoutKeyBench, AetherEntryScene>(static x => x.time_remaining_text, "MORE KEYS 11:59:*"),
        On<AmplifierForSaleBench, AccursedAmplifierEntrypoint>(static x => x.label,    "ACCURSED AMPLIFIER / Not owned / 3 days left"),
        On<AmplifierRunningBench, AccursedAmplifierEntrypoint>(static x => x.label,    "ACCURSED AMPLIFIER / Active / 41:* left"),
        On<AmplifierRestingBench, AccursedAmplifierEntrypoint>(static x => x.label,    "ACCURSED AMPLIFIER / Ready in 02:41:* / 3 days left in event"),

        On<FirstBuildingBench, BuildingListItem>(static x => x.level,             "LVL 1; NOT OWNED; NOT OWNED; NOT OWNED; NOT OWNED; NOT OWNED"),
        On<FirstBuildingBench, BuildingListItem>(static x => x.buy_label,         "REQUIRES BARRACKS; REQUIRES APOTHECARY; REQUIRES ALTAR"),
        On<BuildingsBench, BuildingListItem>(static x => x.level_price,           "757K; 726K; 410K; 500K; 1M"),
        On<BuildingsBench, BuildingListItem>(static x => x.buy_label,             "MAX"),
        On<LastBuildingsBench, BuildingListItem>(static x => x.buy_label,         "REACH TOWER 6; REACH TOWER 11"),
        On<BuildingLevelsBench, BuildingInfo>(static x => x.level_list_heading,   "Merchant"),
        On<AltarLateBench, Tribute>(static x => x.name,                           "Tribute 78/100"),
        On<AltarLateBench, Tribute>(static x => x.effect,                         "+8% damage"),
        On<AltarLateBench, Tribute>(static x => x.sacrifice_label,                "SACRIFICE"),
        On<AltarDoneBench, Tribute>(static x => x.complete_label,                 "COMPLETE"),
        On<TransformerBench, TransformerView>(static x => x.results_text,         "ODDS / 70% - large potion / 30% - mega potion"),
        On<TransformerLossBench, TransformerView>(static x => x.results_text,     "RESULT / Destroyed Large Defense & Speed"),
        On<TransformerRestBench, TransformerView>(static x => x.skip_price_text,  "10"),
        On<CondenserBench, CondenserView>(static x => x.results_text,             "RESULT / Large Defense & Speed"),
        On<CondenserRefusalBench, CondenserView>(static x => x.results_text,      "RESULT / INVALID COMBO"),
        On<RarifierBench, RarifierView>(static x => x.results_text,               "RARE"),
        On<SecretLabBench, SecretLab>(static x => x.source_label,                 "FUS 0,12 / LVL 1"),
        On<SecretLabBench, SecretLab>(static x => x.target_label,                 "FUS 2,148 / LVL 131"),
        On<SecretLabBench, SecretLab>(static x => x.output_description,           "RESULTS / . FUS 3,160/LVL 131 / . VIT, STR, INT +*%*"),
        On<SellingAssistantBench, SellingAssistant>(static x => x.enable_text,    "ENABLE"),
        On<SellingAssistantOnBench, SellingAssistant>(static x => x.enable_text,  "DISABLE"),
        On<SellingAssistantBench, SellingAssistant>(static x => x.rarity_heading, "Rarity is at least RARE:"),
        On<SellingAssistantBench, SellingAssistant>(static x => x.traits_heading, "OR it has any of these traits (5):"),

        On<AdsRunningBench, AdBoostableView>(static x => x.current_boost,                          "75%; 25%"),
        On<AdsRunningBench, AdBoostableView>(static x => x.watches_remaining,                      "1 left; 3 left"),
        On<AdsRunningBench, AdBoostableView>(static x => x.time_remaining,                         "02:05:*; 00:41:*"),
        On<AdsRunningBench, AdMilestoneView>(static x => x.title,                                  "MILESTONE 11"),
        On<ShopPotionsBench, PotionsPage>(static x => x.full_text,                                 ""),
        On<ShopPotionsFullBench, PotionsPage>(static x => x.full_text,                             "No free slot"),
        On<ShopPotionsBench, PotionProductListItem>(static x => x.title,                           "Health; Defense; Speed; Attack; Holy; Avoid; Revive"),
        On<ShopPotionsBench, PotionProductListItem>(static x => x.buy_button.currency_view.text,   "5; 5; 5; 8; 8; 8; 10"),
        On<ShopPotionsBench, WarpProductListItem>(static x => x.special_note,                      "30% off!; 30% off!; 30% off!"),
        On<ShopPotionsBench, WormholeProductListItem>(static x => x.title,                         "2|9; 2|63; 1|6"),
        On<ShopPotionsBench, WormholeProductListItem>(static x => x.buy_button.currency_view.text, "300; 200; 500"),
        On<ShopFrontSaleBench, GemProductListItem>(static x => x.title,                            "150 (100+50%); 337 (225+50%); 750 (500+50%); 2100 (1400+50%); 5250 (3500+50%)"),
        On<ShopBoostLevelsBench, ShopButton>(static x => x.owned_text,                             "Owned"),
        On<ShopBoxesBench, CharactersPage>(static x => x.gacha_timer,                              "6 days left"),
        On<ShopBoxesBench, GachaRemainingTab>(static x => x.label,                                 "5; 7; 3; 1; 8; 8; 3; 1; 1; 10; 7; 3; 1"),
        On<ShopBoxesSaleBench, BoxListItem>(static x => x.sale_label,                              "50% off; 50% off; 50% off"),
        On<ShopMonstersBench, MonstersPage>(static x => x.sets_and_singles_timer,                  "11 hours left"),
        On<ShopDealsBench, NBPListItem>(static x => x.time_remaining_text,                         "3 days left; 3 days left"),
        On<ShopPortalBench, AetherPage>(static x => x.bundle_time_remaining_text,                  "3 days left"),
        On<ShopPortalBench, TicketProductListItem>(static x => x.title,                            "50; 115; 250; 700; 1750"),
        On<OfferIconsBench, NBPAd>(static x => x.timer_text,                                       "3 days left"),

        On<SettingsBench, CloudBackupControls>(static x => x.last_save_text,  "Last backup: 3 hours ago"),
        On<SettingsBench, CloudBackupControls>(static x => x.status_text,     "Status: GOOD"),
        On<CloudConflictBench, SaveView>(static x => x.gold_text,             "Gold: 1,048,213,950; Gold: 0"),
        On<CloudConflictBench, SaveView>(static x => x.num_captured_text,     "Num captured: 1284; Num captured: 0"),
        On<CloudConflictBench, SaveView>(static x => x.furthest_map_text,     "Furthest map: 2|12; Furthest map: 1"),
        On<StarterBench, StarterSelectorOption>(static x => x.monster_name,   "Piranha; Dog; Scarlet Viper"),
        On<GuideMonstersBench, MonstersGuideListItem>(static x => x.vit_text, "VIT / 5; VIT / 6; VIT / 4; *"),
        On<GuideMonstersBench, MonstersGuideListItem>(static x => x.str_text, "STR / 5; STR / 6; STR / 5; *"),
        On<GuideMonstersBench, MonstersGuideListItem>(static x => x.int_text, "INT / 5; INT / 3; INT / 6; *"),
        On<GuideMonstersBench, MonstersGuideListItem>(static x => x.spd_text, "SPD / LOW; SPD / MED; SPD / LOW; *"),
    ];

    /// <summary>
    /// Joins the label of each T that is found with "; ", in the order FindAll returns them. A null
    /// label, one that is not live and one with empty text add no entry, so rows of one list can
    /// differ in length: FirstBuildingBench expects six levels but only three buy labels, and ""
    /// means that nothing shows. The name for the message is the source text of the lambda from its
    /// first dot on: "static x =&gt; x.gold_text" on ResourcesHUD becomes "ResourcesHUD.gold_text".
    /// The lambda therefore needs a dot; without one IndexOf gives -1 and building the table
    /// throws.
    /// </summary>
    private static Line On<TScreen, T>(Func<T, Label?> label, string text, [CallerArgumentExpression(nameof(label))] string name = "")
        where TScreen : SceneTest where T : Component =>
        new(typeof(TScreen), typeof(T).Name + name[name.IndexOf('.')..], () => string.Join("; ", Objects.FindAll<T>().Select(label).Where(static x => x is { IsLive: true, Text: not "" }).Select(Plain)), text);

    /// <summary>
    /// The label can't be null here because On filters first. Tags go before the trim, so that
    /// spaces just inside a tag at either end are cut too, and the trim goes before the line ends
    /// are replaced, or a closing line end would leave a stray " / ". For example
    /// "&lt;b&gt;Barracks&lt;/b&gt;\nLVL 4\n" becomes "Barracks / LVL 4". A slash without spaces,
    /// as in "BEAST/WARRIOR", is thus the label's own and no line end.
    /// </summary>
    private static string Plain(Label? label) => Tag().Replace(label!.Text, "").Trim().Replace("\n", " / ");

    /// <summary>
    /// Matches an opening or closing tag only if a lower-case letter follows "&lt;" or "&lt;/"
    /// directly, and runs to the next "&gt;". "&lt;b&gt;5&lt;/b&gt;" is reduced to "5", while "&lt;
    /// 5" and "&lt;3" stay as text the player reads. Case counts, so "&lt;B&gt;" would stay as well
    /// and show up in the comparison. An opening "&lt;b" that is never closed takes everything up
    /// to the next "&gt;" with it, even across a line end.
    /// </summary>
    [GeneratedRegex("</?[a-z][^>]*>")]
    private static partial Regex Tag();

    /// <summary>What the open screen says otherwise than it should; "" when nothing.</summary>
    public static string FindWrong(SceneTest screen) => string.Join('\n', lines.Where(line => line.Screen == screen.GetType())
        .Select(static line => (line.Label, line.Text, Shown: line.Read()))
        .Where(static line => line.Text != line.Shown && !FileSystemName.MatchesSimpleExpression(line.Text, line.Shown, ignoreCase: false))
        .Select(static line => $"{line.Label} says \"{line.Shown}\" instead of \"{line.Text}\""));
}
