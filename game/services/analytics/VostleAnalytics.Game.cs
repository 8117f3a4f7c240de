/*
 * Turns what happens in the game into named events with keyed fields. Nearly all of them go
 * through DuplicateEvent; AppStart uses Tell, and CompleteTutorialStep uses Report. Embark,
 * RerollCharacter, CompleteAchievement and PeelSticker ask IsSampled and may send nothing, so
 * their counts are not totals. Event names and keys are plain strings that the compiler cannot
 * check against whoever reads them.
 */
using Engine;

namespace Vostle;

/// <summary>What the player does in the world, in the shop and on the screens.</summary>
public abstract partial class VostleAnalytics
{
    /// <summary>
    /// Counts the embarks that were passed on; one dropped by the sampling leaves it as it was.
    /// </summary>
    private static int num_session_embarks;

    public static void AppStart() => Tell("app_start");
    public static void FirstBoot() => DuplicateEvent("first_boot");
    public static void AcceptGDPR() => DuplicateEvent("accept_gdpr");
    public static void Platform(string platform) => DuplicateEvent("platform", ("value", platform));
    /// <summary>
    /// Here and in View, new hides the inherited method. Static calls are bound by the class they
    /// name, so a call through the base class does not come here.
    /// </summary>
    public new static void ErrorDialog(string what) => DuplicateEvent("error_dialog", ("what", what));
    public new static void View(string what) => DuplicateEvent("view", ("what", what));

    public static void StartTutorial(string what) => DuplicateEvent("start_tutorial", ("what", what));
    public static void FinishTutorial(string what) => DuplicateEvent("finish_tutorial", ("what", what));
    /// <summary>
    /// The tutorial becomes part of the event's name, unlike in the two methods above, where it is
    /// a field. A tutorial called "shop" would give complete_shop_tutorial_step.
    /// </summary>
    public static void CompleteTutorialStep(string tutorial, string step_name) => Report($"complete_{tutorial}_tutorial_step", ("step_name", step_name));
    public static void ChooseStarter(CharacterPersonality personality) => DuplicateEvent("choose_starter", ("personality", personality));
    /// <summary>
    /// The answer travels as the text True or False, not as a bool.
    /// </summary>
    public static void CutsceneResponse(string scene, bool response) =>
        DuplicateEvent("cutscene_response", ("scene", scene), ("response", response.ToString()));
    public static void FinishCutscene(string scene) => DuplicateEvent("finish_cutscene", ("scene", scene));

    /// <summary>The first journey of a run always counts.</summary>
    public static void Embark(string destination)
    {
        // The count is tested first, so IsSampled is not even asked for the first embark.
        if (num_session_embarks > 0 && !IsSampled()) return;
        num_session_embarks++;
        DuplicateEvent("embark", ("destination", destination));
    }

    /// <summary>
    /// The index is sent as text and just as it comes: 0 gives "0", with nothing added to make it a
    /// level number.
    /// </summary>
    public static void BeatTowerLevel(int idx) => DuplicateEvent("beat_tower_level", ("level", $"{idx}"));
    public static void BeatAetherLevel(int idx) => DuplicateEvent("beat_aether_level", ("level", $"{idx}"));
    public static void Prestige(int level, double time_since_join) =>
        DuplicateEvent("prestige", ("level", level), ("time_since_join", time_since_join));
    /// <summary>
    /// Has the same fields as Prestige, so the two can be set side by side. The time is passed on
    /// unchanged, in whatever unit the caller uses.
    /// </summary>
    public static void PrestigeNot(int level, double time_since_join) =>
        DuplicateEvent("prestige_not", ("level", level), ("time_since_join", time_since_join));

    /// <summary>The new monster is none when the roll failed.</summary>
    public static void RerollCharacter(CharacterDef og_character, CharacterDef? rerolled_character, CharacterSourcesAndSinks source)
    {
        // One decision, made before the outcome is looked at, covers successes and failures alike,
        // so the sampling does not shift the share between them.
        if (!IsSampled()) return;
        (string, object) personality = ("og_personality", og_character.personality), rarity = ("og_rarity", og_character.rarity);
        // A failed roll leaves out the key rerolled_personality instead of sending an empty value;
        // outcome tells the two apart.
        if (rerolled_character is { } rerolled)
            DuplicateEvent("reroll_character", personality, rarity, ("source", source), ("rerolled_personality", rerolled.personality), ("outcome", 1));
        else
            DuplicateEvent("reroll_character", personality, rarity, ("source", source), ("outcome", 0));
    }

    public static void CompleteAchievement(Achievement achievement)
    {
        // The level is read at the moment of the call, so calling before or after the achievement
        // moves on changes what is reported.
        if (IsSampled()) DuplicateEvent("complete_achievement", ("id", achievement.id), ("level", achievement.GetCurrentLevelIdx()));
    }

    public static void PeelSticker(long gold, long gems)
    {
        if (IsSampled()) DuplicateEvent("peel_sticker", ("gold", gold), ("gems", gems));
    }

    /// <summary>
    /// This id goes out as text, while CompleteAchievement passes its id on as it is.
    /// </summary>
    public static void ClaimTribute(int id, double time_since_join) =>
        DuplicateEvent("claim_tribute", ("id", $"{id}"), ("time_since_join", time_since_join));
    public static void DepositIntoVault(CharacterPersonality personality, CharacterRarity rarity, long cost) =>
        DuplicateEvent("deposit_into_vault", ("personality", personality), ("rarity", rarity), ("cost", cost));
    public static void WithdrawFromVault(CharacterPersonality personality, CharacterRarity rarity, double time_spent_vaulted) =>
        DuplicateEvent("withdraw_from_vault", ("personality", personality), ("rarity", rarity), ("time_spent_vaulted", time_spent_vaulted));

    public static void RequestTransferCode() => DuplicateEvent("request_transfer_code", ("platform", "unknown"));
    public static void UseTransferCode() => DuplicateEvent("use_transfer_code");
    /// <summary>
    /// Reads the screen when called, so the new size must already be in force. A screen of 1280 by
    /// 720 gives "1280x720".
    /// </summary>
    public static void ChangeResolution() => DuplicateEvent("change_resolution", ("resolution", $"{Screen.Width}x{Screen.Height}"));
    /// <summary>
    /// ABRunner calls this after it has drawn and saved a group. A group already stored is returned
    /// earlier, without an event.
    /// </summary>
    public static void JoinExperiment(string experiment_name, ABGroup group) =>
        DuplicateEvent("join_experiment", ("name", experiment_name), ("group", group));
    public static void NotificationEngagement(string type) => DuplicateEvent("notification_engagement", ("type", type));
    public static void RecordConversion(string conversion_type, string media_source) =>
        DuplicateEvent("conversion", ("type", conversion_type), ("media_source", media_source));
    public static void RatingRequest() => DuplicateEvent("rating_request");
    public static void RatingRequestResponse(int response) => DuplicateEvent("rating_request_response", ("response", $"{response}"));
}
