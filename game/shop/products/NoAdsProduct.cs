namespace Vostle;

public sealed class NoAdsProduct(string id, string category, int gems) : BaseProduct(id, category)
{
    public readonly int gems = gems;

    public override void Fulfill()
    {
        Profile.data.has_no_ads = true;
        GiveGems(gems);
        Profile.SaveLocal();
    }
}
