using Engine;

namespace Vostle;

public sealed class SellingTutorial() : Tutorial("selling")
{
    protected override bool IsTime() => Profile.GetBuildingLevel(BuildingID.MERCHANT) > 0;

    protected override IEnumerator<Wait> DoRun()
    {
        BlockBottom(true);
        yield return Listen("Scrap your excess monsters to free up space when you have no other use for them.");
        yield return Listen("Note that scrapping isn't profitable until you unlock Merchant level 4 and level up your monsters before selling them.");
        SaveProgress();
        is_finished = true;
    }
}
