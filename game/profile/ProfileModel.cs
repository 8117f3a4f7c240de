namespace Vostle;

/// <summary>Keeps the one live record of the player.</summary>
public abstract partial class ProfileModel<T> where T : CoreProfileData, new()
{
    public T data = new();

    public virtual void SetData(T data) => this.data = data;

    public abstract void SaveLocal();
}
