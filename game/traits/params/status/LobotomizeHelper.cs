namespace Vostle;

public sealed class LobotomizeHelper : TraitInstanceHelper
{
    public float GetChance(TraitInstance instance) => 0.2f;

    public float GetDuration(TraitInstance instance) => 3;

    public override Dictionary<string, object> GetDescriptionParams(TraitInstance instance, CharacterInstance subject) => new()
    {
        ["chance"] = TraitDescriptionFormat.Percent(GetChance(instance)),
        ["duration"] = GetDuration(instance).ToString(),
    };
}
