using System.Reflection;
using Engine;
using Vostle;
using A = Vostle.VostleAnalytics;

namespace Tests;

/// <summary>Somebody listens everywhere: to the platform's analytics, and at the client of the game's own server.</summary>
public sealed class AnalyticsTests : ProfileFixture
{
    private const string both = "both", platform = "platform", own = "own";

    private readonly List<string> heard = [];
    private readonly DeafClient client = new();
    private readonly CharacterInstance eagle;

    public AnalyticsTests()
    {
        Game.Prepare();
        A.sample_chance = QVAnalytics.sample_chance = 1;
        eagle = Give(CharacterPersonality.EAGLE, 11, TraitID.SNEAKY);
        A.sink = (name, fields) => heard.Add(Describe(name, fields));
        client.Init("app", "user", "device", "system", "1");
        VelmoraAnalyticsHost.instance.client = client;
        client.pre_handshake_events.Clear();
        Data.join_date = QVTime.instance.NowSecs - 50;
    }

    private static string Describe(string name, IReadOnlyDictionary<string, object>? fields) => fields == null ? name : $"{name} {Json.Write(fields).Replace("\"", "")}";

    private IEnumerable<string> Stored => client.pre_handshake_events.Select(static one => Describe(one.what.name, one.what.fields));

    private sealed class DeafClient : VelmoraAnalyticsClient
    {
        protected override void Handshake(Action<bool> on_complete) { }
        protected override void Send(Action<bool> on_complete) { }
    }

    /// <summary>Texts that stand for numbers are told apart by their quotes in <see cref="Numbers_that_are_sent_as_text"/>.</summary>
    private List<(Action send, string expected, string to)> All() =>
    [
        (() => A.ErrorDialog("x"),                    "error_dialog {what:x}",                   both),
        (A.AppStart,                                  "app_start",                               own),
        (A.FirstBoot,                                 "first_boot {}",                           both),
        (() => A.View("x"),                           "view {what:x}",                           both),
        (() => A.IAP("gems_tiny", 1.5f),              "transaction {context:store,price:1.5,item_id:gems_tiny} iap_transaction {product_id:gems_tiny,price:1.5}", ""),
        (() => A.WatchAd("gold"),                     "watch_ad {type:gold}",                    both),
        (() => A.StartTutorial("x"),                  "start_tutorial {what:x}",                 both),
        (() => A.FinishTutorial("x"),                 "finish_tutorial {what:x}",                both),
        (() => A.CompleteTutorialStep("x", "y"),      "complete_x_tutorial_step {step_name:y}",  platform),
        (() => A.Embark("x"),                         "embark {destination:x}",                  both),
        (() => A.AddItemToInventory(ItemType.SMALL_HP_POTION, ItemSourcesAndSinks.DROP), "get_item {id:SMALL_HP_POTION,why:DROP}", both),
        (() => A.UseItem(new(ItemType.SMALL_HP_POTION)), "use_item {id:SMALL_HP_POTION}", both),
        (() => A.ConsumeCharacter(eagle, CharacterSourcesAndSinks.LEVEL_TRAIT), "consume_character {personality:EAGLE,rarity:COMMON,why:LEVEL_TRAIT,level:11}", both),
        (() => A.AddCharacterToInventory(eagle, CharacterSourcesAndSinks.DROP), "get_character {personality:EAGLE,rarity:COMMON,why:DROP}", both),
        (() => A.LevelUpCharacter(eagle),             "level_up_character {personality:EAGLE,rarity:COMMON,level:10,price_gold:0,price_consumees:1,COMMON,0}", both),
        (() => A.FuseCharacter(eagle),                "fuse_character {personality:EAGLE,rarity:COMMON,fusion_level:0,fusion_quality:1}", both),
        (() => A.LevelUpTrait(new(TraitDefStore.Get(TraitID.SNEAKY), 5)), $"level_up_trait {{id:SNEAKY,rarity:{TraitDefStore.Get(TraitID.SNEAKY).rarity},level:4}}", both),
        (() => A.SellCharacter(eagle),                $"sell_character {{personality:EAGLE,rarity:COMMON,level:11,proceeds:{eagle.GetSellPrice()}}}", both),
        (() => A.CompleteAchievement(new NullAchievement()), $"complete_achievement {{id:{new NullAchievement().id},level:0}}", both),
        (() => A.CurrencyEvent(SourcesAndSinks.LOOT, CurrencyID.GOLD, 50, true), "earn_gold {why:LOOT,amount:50}", both),
        (() => A.GachaPull("x", CharacterRarity.EPIC), "gacha_pull {id:x,result:EPIC}",          both),
        (() => A.GachaReset("x"),                     "gacha_reset {id:x}",                      both),
        (() => A.ReachMap(new(1, 5, WorldID.REGULAR)), "reach_map {world:REGULAR,depth_idx:1,idx:5}", both),
        (() => A.LevelUpBuilding(new() { id = BuildingID.ALTAR, level = 3 }), "level_building {id:ALTAR,level:2}", both),
        (() => A.PeelSticker(7, 0),                   "peel_sticker {gold:7,gems:0}",            both),
        (() => A.RerollCharacter(eagle.def, eagle.def, CharacterSourcesAndSinks.DROP), "reroll_character {og_personality:EAGLE,og_rarity:COMMON,source:DROP,rerolled_personality:EAGLE,outcome:1}", both),
        (() => A.BuyPotion(ItemType.SMALL_HP_POTION), "buy_potion {which:SMALL_HP_POTION}", both),
        (() => A.BuyWarp(1.5f),                       "buy_warp {hours:1.5}",                    both),
        (() => A.BuyWormhole("x"),                    "buy_wormhole {product_id:x}",             both),
        (() => A.BuyAutoTapper(1, 100),               "buy_auto_tapper {level:1,cost:100}",      both),
        (() => A.BuyGoldBooster(1, 100),              "buy_gold_booster {level:1,cost:100}",     both),
        (() => A.BuyDropBooster(1, 100),              "buy_drop_booster {level:1,cost:100}",     both),
        (() => A.BuyInventoryExpander(1, 100),        "buy_inventory_expander {level:1,cost:100}", both),
        (() => A.DepositIntoVault(CharacterPersonality.RAT, CharacterRarity.RARE, 9), "deposit_into_vault {personality:RAT,rarity:RARE,cost:9}", both),
        (() => A.WithdrawFromVault(CharacterPersonality.RAT, CharacterRarity.RARE, 9.5), "withdraw_from_vault {personality:RAT,rarity:RARE,time_spent_vaulted:9.5}", both),
        (() => A.MasterFormation(3, FormationRarity.EPIC, 9.5), "master_formation {id:3,rarity:EPIC,mastery_time:9.5}", platform),
        (() => A.Prestige(1, 9.5),                    "prestige {level:1,time_since_join:9.5}",  both),
        (() => A.PrestigeNot(1, 9.5),                 "prestige_not {level:1,time_since_join:9.5}", both),
        (() => A.RatingRequestResponse(2),            "rating_request_response {response:2}",    both),
        (A.RatingRequest,                             "rating_request {}",                       both),
        (() => A.RedeemCode("x"),                     "redeem_code {code:x}",                    both),
        (() => A.Platform("x"),                       "platform {value:x}",                      both),
        (() => A.HouseAdView("x"),                    "house_ad_view {promotion_id:x}",          both),
        (() => A.HouseAdClick("x"),                   "house_ad_click {promotion_id:x}",         both),
        (() => A.StartTowerLevel(7),                  "start_tower_level {level:7}",             both),
        (() => A.BeatTowerLevel(7),                   "beat_tower_level {level:7}",              both),
        (() => A.StartAetherLevel(7),                 "start_aether_level {level:7}",            both),
        (() => A.BeatAetherLevel(7),                  "beat_aether_level {level:7}",             both),
        (() => A.CompleteAdMilestone(7, 8),           "complete_ad_milestone {idx:7,num_ads_watched:8,time_since_join:50}", both),
        (() => A.ClaimTribute(7, 9.5),                "claim_tribute {id:7,time_since_join:9.5}", both),
        (() => A.JoinExperiment("x", ABGroup.B),      "join_experiment {name:x,group:B}",        both),
        (A.RequestTransferCode,                       "request_transfer_code {platform:unknown}", both),
        (A.UseTransferCode,                           "use_transfer_code {}",                    both),
        (() => A.RecordConversion("x", "y"),          "conversion {type:x,media_source:y}",      both),
        (() => A.NotificationEngagement("x"),         "notification_engagement {type:x}",        both),
        (() => A.ChooseStarter(CharacterPersonality.TOAD), "choose_starter {personality:TOAD}",  both),
        (A.ChangeResolution,                          "change_resolution {resolution:540x960}",  both),
        (() => A.OfferwallReward(7),                  "offerwall_reward {gems:7}",               both),
        (() => A.CutsceneResponse("x", true),         "cutscene_response {scene:x,response:True}", both),
        (() => A.FinishCutscene("x"),                 "finish_cutscene {scene:x}",               both),
        (A.AcceptGDPR,                                "accept_gdpr {}",                          both),
        (() => QVAnalytics.Version("x"),              "version {what:x}",                        platform),
        (() => QVAnalytics.View("x"),                 "view {what:x}",                           platform),
        (() => QVAnalytics.Toggle("x", true),         "toggle {what:x,value:true}",              platform),
        (() => QVAnalytics.IAP("x", 1),               "transaction {context:store,price:1,item_id:x}", platform),
        (() => QVAnalytics.IAPFailed("x"),            "iap_failed {what:x}",                     platform),
        (() => QVAnalytics.RestoreIAP(true),          "restore_iap {result:true}",               platform),
        (() => QVAnalytics.WatchAd("x"),              "watch_ad {type:x}",                       platform),
        (() => QVAnalytics.AdUnavailable("x"),        "ad_unavailable {type:x}",                 platform),
        (() => QVAnalytics.ErrorDialog("x"),          "error_dialog {what:x}",                   platform),
    ];

    private static int CountEvents() => new[] { typeof(A), typeof(QVAnalytics) }.Sum(static type =>
        type.GetMethods(BindingFlags.Public | BindingFlags.Static | BindingFlags.DeclaredOnly).Count(static method => !method.IsSpecialName));

    [Fact]
    public void Every_event_reaches_those_it_is_meant_for_with_all_its_fields()
    {
        var all = All();
        Assert.Equal(CountEvents(), all.Count);
        foreach (var (send, expected, to) in all)
        {
            heard.Clear();
            client.pre_handshake_events.Clear();
            send();
            string got = string.Join(" ", to == both ? heard : heard.Concat(Stored));
            Assert.Equal(expected, got);
            if (to != "") Assert.Equal((to != own, to != platform), (heard.Count == 1, Stored.SequenceEqual([expected])));
        }
    }

    [Theory]
    [InlineData(false, false)]
    [InlineData(true, true)]
    public void Nothing_is_told_or_kept_before_the_player_agrees_nor_after_opting_out(bool has_agreed, bool has_opted_out)
    {
        A.Platform("kept");
        Assert.NotEmpty(client.pre_handshake_events);
        heard.Clear();
        Data.has_given_gdpr_consent = has_agreed;
        if (has_opted_out) DataConsent.OptOut();
        foreach (var (send, _, _) in All()) send();
        VelmoraAnalyticsHost.instance.Init("app", "user");
        host.Run(100, 0.1f);
        host.Away(1);
        Assert.Empty(heard);
        Assert.Empty(host.Web.Sent);
        Assert.Null(VelmoraAnalyticsHost.instance.client);
    }

    [Fact]
    public void Numbers_that_are_sent_as_text()
    {
        var texts = new List<object>();
        A.sink = (_, fields) => texts.Add(fields.Values.First());
        A.StartTowerLevel(7);
        A.CutsceneResponse("x", true);
        A.BuyWarp(0.5f);
        A.MasterFormation(3, FormationRarity.EPIC, 1);
        Assert.Equal(["7", "x", "0.5", "3"], texts);
    }

    [Fact]
    public void What_happens_often_is_told_now_and_then()
    {
        foreach (long level in (long[])[2, 3, 6, 10, 11])
        {
            eagle.SetLevel(level);
            A.LevelUpCharacter(eagle);
        }
        Assert.Equal(["1", "5", "10"], Levels("level:"));
        foreach (int level in (int[])[2, 3, 4, 5]) A.LevelUpTrait(new(TraitDefStore.Get(TraitID.SNEAKY), level));
        Assert.Equal(["1", "2", "4"], Levels("level:"));
        foreach (int level in (int[])[1, 2, 3]) A.LevelUpBuilding(new() { id = BuildingID.ALTAR, level = level });
        Assert.Equal(["0", "2"], Levels("level:"));
        foreach (int idx in (int[])[0, 1, 2, 4, 5, 6, 10]) A.ReachMap(new(0, idx, WorldID.REGULAR));
        Assert.Equal(["0", "1", "5", "10"], Levels(",idx:"));
        A.sample_chance = 0;
        for (int i = 0; i < 9; i++) A.Embark("x");
        Assert.Single(heard);
    }

    private List<string> Levels(string key)
    {
        List<string> levels = [.. heard.Select(one => one[(one.IndexOf(key) + key.Length)..].Split(',', '}')[0])];
        heard.Clear();
        return levels;
    }

    [Fact]
    public void Money_tells_whether_it_comes_or_goes()
    {
        profile.AddGems(50, SourcesAndSinks.IAP);
        profile.AddGems(-50, SourcesAndSinks.IAP);
        profile.AddGold(3_000_000_000, SourcesAndSinks.LOOT);
        profile.AddGold(1L << 31, SourcesAndSinks.LOOT);
        profile.AddGold(0, SourcesAndSinks.LOOT);
        Assert.Equal(["spend_gems {why:IAP,amount:50}", "earn_gold {why:LOOT,amount:1294967296}", "earn_gold {why:LOOT,amount:2147483647}", "spend_gold {why:LOOT,amount:0}"], heard);
    }
}
