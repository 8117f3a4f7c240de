namespace Vostle;

/// <summary>Makes daily quests by their key.</summary>
public sealed class AchievementImplFactory
{
    private readonly OrderedDictionary<string, Func<DailyAchievement>> factory_funs = [];

    public void Register<T>(string id) where T : DailyAchievement, new() => factory_funs[id] = static () => new T();

    /// <summary>The quest of a saved record: none for an unknown one.</summary>
    public DailyAchievement? Create(DailyAchievementDef def)
    {
        var quest = Create(def.name);
        quest?.Init(def);
        return quest;
    }

    /// <summary>A quest that is only asked whether it is available, and for its definition.</summary>
    public DailyAchievement? Create(string id)
    {
        if (!factory_funs.TryGetValue(id, out var create)) return null;
        var quest = create();
        quest.id = id;
        return quest;
    }

    public List<string> GetKeys() => [.. factory_funs.Keys];
}
