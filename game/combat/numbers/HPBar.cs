using Engine;

namespace Vostle;

public sealed class HPBar : Component
{
    public Rectangle fill;
    public Template status_icon_fab;
    public SceneObject status_icon_container;
    public WorldCharacter character;

    public void Init(WorldCharacter character) => this.character = character;

    public void Sync() { }

    public void OnAddEffect(StatusEffect effect) { }

    public void OnRemoveEffect(StatusEffect effect) { }
}
