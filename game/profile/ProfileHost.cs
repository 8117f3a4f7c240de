using Engine;

namespace Vostle;

/// <summary>Owns the profile for as long as the program runs. It comes after all others, so that it saves what they do when the game is left.</summary>
[HookOrder(HookOrderAttribute.Last + 1)]
public abstract class ProfileHost<T, U> : Component, IFrame where T : ProfileModel<U>, new() where U : CoreProfileData, new()
{
    public T model;
    public Action? on_save_error;

    protected override void Created()
    {
        model = new();
        model.on_save_error += () => on_save_error.Raise();
        model.Init();
    }

    public void Frame(float dt) => model.Step(dt);
}
