using Engine;

namespace Vostle;

/// <summary>The first fight is won against somebody harmless, the next one is lost.</summary>
public partial class StarterMonsterTutorial
{
    /// <summary>Levels by which each enemy is above the one before it.</summary>
    private const int levels_between = 10;
    /// <summary>Speed bonus of somebody who has understood how to tap.</summary>
    private const float fast = 0.4f;

    private static RerollableDropItem? Card => Objects.Find<RerollableDropItem>();

    /// <summary>A team that falls before it has captured the Toad tries again.</summary>
    private IEnumerable<Wait> CatchToad()
    {
        KeepColumnsUnusable();
        while (NumMonsters < 2)
        {
            QueueToad();
            foreach (var wait in SendOut("Great choice! Use the travel buttons in the top right to send your monster afield.")) yield return wait;
            PrepareFight();
            foreach (var wait in Fight()) yield return wait;
        }
        yield return Wait.Until(static () => IsBack);
        BlockTop(true);
        Profile.AddGold(200, SourcesAndSinks.TUTORIAL);
        yield return Listen("When every member of your team falls, they'll respawn at your home base.");
    }

    /// <summary>Only the first enemy, a Toad, drops something: itself. The enemies behind it are too strong.</summary>
    private static void PrepareFight()
    {
        var enemies = Scene.world.GetParties().SelectMany(static party => party.GetViewMembers())
            .Where(static member => member.allegiance == CharacterAllegiance.MONSTER).OrderBy(static member => member.Owner.X).ToList();
        for (int i = 0; i < enemies.Count; i++)
        {
            var enemy = enemies[i];
            enemy.item_drop_enabled = false;
            if (i == 0) Disarm(enemy);
            else
            {
                enemy.self_drop_enabled = false;
                enemy.instance.SetLevel(levels_between * i);
            }
        }
    }

    private static void Disarm(WorldCharacter enemy)
    {
        enemy.self_drop_forced = true;
        enemy.instance.str = enemy.instance.@int = 0;
        enemy.instance.traits.Clear();
        if (enemy.trait_impls.Count > 1) enemy.trait_impls.RemoveRange(0, enemy.trait_impls.Count - 1);
    }

    private IEnumerable<Wait> Fight()
    {
        var world = Scene.world_generator.transition_overlay;
        Shield(world);
        Pointers.TapAtWorld(world);
        Ask("Tap quickly anywhere in the upper world area to give your monsters a speed boost of up to 80% before upgrades.");
        yield return Wait.Until(static () => Scene.GetPlayerParty()?.speed_bonus > fast || Card != null || IsBack);
        Clear();
        yield return Wait.Until(static () => Card != null || IsBack);
        if (Card is not { } card) yield break;
        card.SetTimeScale(0);
        yield return Wait.Frame;

        Pointers.SetCanvas(EngineUtil.GetRootCanvas()!);
        // The hand goes with the press: where the card fades, it would point at the team.
        Point(card.keep_button, 60, -2).find_target = () => card.is_closing ? null : card.keep_button.Get<Rectangle>();
        Ask("Every monster you defeat has a small chance to drop itself. This Toad is a great healer, and definitely worth keeping.", DialogueCharacter.NONE);
        yield return Wait.Until(() => !card.Exists());
        Clear();
        Pointers.SetCanvas(EngineUtil.GetGUICanvas()!);
    }
}
