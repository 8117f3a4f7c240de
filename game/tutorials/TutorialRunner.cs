using Engine;

namespace Vostle;

/// <summary>Looks at one tutorial a frame, from the last to the first, and lets one speak at a time.</summary>
public sealed class TutorialRunner : Component
{
    private const double rest = 30;

    private double taught_at = double.MinValue;

    public PlayScene play_scene;
    public World world;
    public TutorialDialogue dialogue;
    public MainNav main_nav;
    public DropMessages drop_messages;

    /// <summary>Those that the player doesn't know yet.</summary>
    public readonly List<Tutorial> active_tutorials = [];

    /// <summary>Whoever has just been led through something wants to play.</summary>
    public bool HasRested => Clock.RealNow - taught_at > rest;

    protected override void Started()
    {
        RegisterAll();
        if (VostleUtil.GetProfile().GetTutorialProgress(LateRarityBoostTutorial.saved_name) == 0) Register<LateRarityBoostTutorial>();
        Run(Watch());
    }

    /// <summary>Of several that could begin, the last one here does.</summary>
    public void RegisterAll()
    {
        Register<StarterMonsterTutorial>();
        Register<ReturnHomeTutorial>();
        Register<TravelOptionsTutorial>();
        Register<ConsumptionTutorial>();
        Register<NaturalDropTutorial>();
        Register<BuildingsTutorial>();
        Register<OutpostsTutorial>();
        Register<AdBoostsTutorial>();
        Register<WarpTutorial>();
        Register<BossesTutorial>();
        Register<CityTutorial>();
        Register<SwampTutorial>();
        Register<UnderworldTutorial>();
        Register<ItemsTutorial>();
        Register<RarityBoostTutorial>();
        Register<StickersTutorial>();
        Register<SellingTutorial>();
        Register<OfflineProgressTutorial>();
        Register<PrestigeTutorial>();
        Register<LockingTutorial>();
        Register<FusionTutorial>();
        Register<TowerTutorial>();
        Register<AetherTutorial>();
        Register<AccursedTutorial>();
    }

    public void Register<T>() where T : Tutorial, new()
    {
        var tutorial = new T();
        if (!tutorial.IsFinished()) active_tutorials.Add(tutorial);
    }

    public bool IsAnyActive() => GetActiveTutorial() != null;

    public Tutorial? GetActiveTutorial()
    {
        foreach (var tutorial in active_tutorials)
            if (tutorial.IsActive()) return tutorial;
        return null;
    }

    private IEnumerator<Wait> Watch()
    {
        yield return Wait.FrameEnd;
        for (int i = active_tutorials.Count; active_tutorials.Count > 0;)
        {
            i = i > 0 ? i - 1 : active_tutorials.Count - 1;
            Visit(i);
            yield return Wait.FrameEnd;
        }
    }

    private void Visit(int i)
    {
        var tutorial = active_tutorials[i];
        if (tutorial.IsActive())
        {
            taught_at = Clock.RealNow;
            if (tutorial.CheckAbortConditions()) tutorial.Abort();
        }
        else if (tutorial.IsFinished()) active_tutorials.RemoveAt(i);
        else if (!Tutorial.IsAnybodyThere && tutorial is RarityBoostTutorial and not LateRarityBoostTutorial && IsWanted(i)) active_tutorials[i] = LateRarityBoostTutorial.Postpone();
        else if (!IsAnyActive() && IsHeard(tutorial) && IsWanted(i) && IsInSight(tutorial))
        {
            if (tutorial.IsKnown()) tutorial.Skip();
            else tutorial.Start(this);
        }
    }

    /// <summary>Nobody reads two things at once, unless one is about the other, nor what the shop covers, nor anything while away.</summary>
    private bool IsHeard(Tutorial tutorial)
    {
        if (!Tutorial.IsAnybodyThere) return false;
        if (!world.Owner.IsLive) return tutorial is WarpTutorial;
        // Most wait for something to happen in the world.
        if (Pauser.instance.IsHeldBy(TravelModifierControls.pause_tag)) return false;
        if (drop_messages.IsCardShown && tutorial is not (StarterMonsterTutorial or ReturnHomeTutorial or NaturalDropTutorial)) return false;
        return dialogue.active_messages.Count == 0 && !play_scene.world_generator.awaiting_ascension;
    }

    /// <summary>
    /// Nothing that waits for an answer lies over the interface, but the card of a new monster. The first one begins behind the story, and is
    /// there when that ends.
    /// </summary>
    private bool IsInSight(Tutorial tutorial)
    {
        if (tutorial is StarterMonsterTutorial or WarpTutorial) return true;
        var place = EngineUtil.GetGUICamera()!.ToScreen(EngineUtil.GetWorldCenter(main_nav.party_button.Get<Rectangle>()!));
        return Ui.Hits(place).Find(static hit => hit.GetInParents<RerollableDropItem>() == null) == main_nav.party_button.Owner;
    }

    /// <summary>One that can't tell whether its time has come must not end the others.</summary>
    private bool IsWanted(int i)
    {
        try { return active_tutorials[i].CheckStartConditions(); }
        catch (Exception e)
        {
            Log.Error(e);
            active_tutorials.RemoveAt(i);
            return false;
        }
    }
}
