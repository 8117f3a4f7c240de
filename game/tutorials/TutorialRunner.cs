using Engine;

namespace Vostle;

/// <summary>Looks at one tutorial a frame, from the last to the first, and lets one speak at a time.</summary>
public sealed class TutorialRunner : Component
{
    public PlayScene play_scene;
    public World world;
    public MainNav main_nav;

    /// <summary>Lessons that the player hasn't finished.</summary>
    public readonly List<Tutorial> active_tutorials = [];

    protected override void Started()
    {
        RegisterAll();
        Run(Watch());
    }

    /// <summary>Of several lessons that could begin, the last one in this list does.</summary>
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
            if (tutorial.CheckAbortConditions()) tutorial.Abort();
        }
        else if (tutorial.IsFinished()) active_tutorials.RemoveAt(i);
        else if (!IsAnyActive() && IsWanted(i) && IsInReach(tutorial)) tutorial.Start(this);
    }

    /// <summary>A lesson that begins under something else would point at buttons that can't be pressed. Cards and speeches go by themselves.</summary>
    private bool IsInReach(Tutorial tutorial)
    {
        if (Pauser.instance.IsHeldBy(TravelModifierControls.pause_tag)) return false;
        if (tutorial is WarpTutorial) return true;
        // A dialog that is on its way in covers nothing yet.
        if (!world.Owner.IsLive || play_scene.world_generator.awaiting_ascension || Objects.Find<Dialog>() != null) return false;
        // The first lesson begins behind the opening story, and is there when that ends.
        if (tutorial is StarterMonsterTutorial) return true;
        var place = EngineUtil.GetGUICamera()!.ToScreen(EngineUtil.GetWorldCenter(main_nav.party_button.Get<Rectangle>()!));
        var top = Ui.Hits(place).Find(static hit => hit.GetInParents<RerollableDropItem>() == null && hit.GetInParents<TutorialDialogue>() == null);
        return top == main_nav.party_button.Owner;
    }

    /// <summary>A lesson that fails when asked whether its time has come is dropped, and the others go on.</summary>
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
