/*
 * Opens a game, waits until its play scene is there, then shows the info screen of one monster for
 * each of four personalities, in steps named after them, before it checks pixels and texts.
 */
namespace Vostle;

/// <summary>Everything about monsters of very different kinds.</summary>
public sealed class MonsterBench : ScreenBench
{
    private static WorkArea Screens => VostleUtil.GetPlayScene()!.work_area;

    private static void Show(CharacterPersonality kind)
    {
        // The inventory must hold a monster of this kind; of several, the first is shown.
        var character = VostleUtil.GetProfile().data.character_inventory.Find(one => one.def.personality == kind)!;
        Screens.GoToCharacterInfoScene(character, PartyID.NONE, () => Screens.GoToPartyScene());
    }

    public override void Open()
    {
        BenchMonsters.OpenGame();
        Until("the game is there", static () => VostleUtil.GetPlayScene()?.work_area.play_scene != null);
        CharacterPersonality[] kinds =
            [CharacterPersonality.RED_WYVERN, CharacterPersonality.ANCIENT_ASTRONAUT, CharacterPersonality.GREATER_DUMMY_RARE, CharacterPersonality.RAT];
        foreach (var kind in kinds) Step(kind.ToString(), () => Show(kind));
        CheckPixels();
        CheckTexts();
    }
}
