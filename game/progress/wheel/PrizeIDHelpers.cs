/*
 * Translates between the wheel's dummy prizes and the monsters they stand for. A single table
 * serves both directions and the test for a dummy, so a new dummy prize needs only its entry
 * there. Keys, gold and gems have none.
 */
namespace Vostle;

public static class PrizeIDHelpers
{
    /// <summary>
    /// Each monster may stand here only once, since OfDummy returns the first prize that matches.
    /// </summary>
    private static readonly Dictionary<PrizeID, CharacterPersonality> dummies = new()
    {
        [PrizeID.LESSER_DUMMY_RARE]       = CharacterPersonality.LESSER_DUMMY_RARE,
        [PrizeID.GREATER_DUMMY_RARE]      = CharacterPersonality.GREATER_DUMMY_RARE,
        [PrizeID.LESSER_DUMMY_EPIC]       = CharacterPersonality.LESSER_DUMMY_EPIC,
        [PrizeID.GREATER_DUMMY_EPIC]      = CharacterPersonality.GREATER_DUMMY_EPIC,
        [PrizeID.LESSER_DUMMY_LEGENDARY]  = CharacterPersonality.LESSER_DUMMY_LEGENDARY,
        [PrizeID.GREATER_DUMMY_LEGENDARY] = CharacterPersonality.GREATER_DUMMY_LEGENDARY,
        [PrizeID.LESSER_DUMMY_MASTER]     = CharacterPersonality.LESSER_DUMMY_MASTER,
        [PrizeID.GREATER_DUMMY_MASTER]    = CharacterPersonality.GREATER_DUMMY_MASTER,
    };

    public static bool IsDummy(PrizeID prize_id) => dummies.ContainsKey(prize_id);

    /// <summary>
    /// Ask IsDummy first, as SliceToken does: a prize such as KEY throws here.
    /// </summary>
    public static CharacterPersonality ToPersonality(PrizeID prize_id) =>
        dummies.TryGetValue(prize_id, out var kind) ? kind : throw new ArgumentException("not a dummy prize", nameof(prize_id));

    /// <summary>Throws for every other monster.</summary>
    public static PrizeID OfDummy(CharacterPersonality kind) => dummies.First(dummy => dummy.Value == kind).Key;
}
