using Engine;

namespace Vostle;

/// <summary>Parts of monster screens that no screen shows now, on a monster's page.</summary>
public sealed class SleepingPiecesBench : ScreenBench
{
    private static VostleProfileModel Profile => VostleUtil.GetProfile();

    private static SellButton Sell => Objects.Find<SellButton>()!;

    public override void Open()
    {
        BenchMonsters.OpenGame(static () => Tweens.Later(1, LayOut));
        Until("they are there", static () => Objects.Find<SellButton>() != null);
        CheckPixels();
        CheckTexts();
        Step("ask the price", static () => Sell.Get<QVButton>()!.Press());
        Check("nothing is sold yet", static () => !Sell.label.Owner.Active && HasGriffin());
        Step("sell", static () => Sell.Get<QVButton>()!.Press());
        Check("now it is", static () => !HasGriffin());
    }

    private static bool HasGriffin() => Profile.data.character_inventory.Exists(static monster => monster.def.personality == CharacterPersonality.GRIFFIN);

    private static void LayOut()
    {
        var page = EngineUtil.GetGUICanvas()!.Owner;
        var griffin = Profile.data.character_inventory.Find(static monster => monster.def.personality == CharacterPersonality.GRIFFIN)!;
        page.Add(Skin.Panel().At(1, 191, 268, 206, "bench"));
        Place<SellButton>("sell_button", 16, 206).Init(griffin, null);
        Place<CharacterStats>("character_stats", 96, 206).Init(griffin);
        Place<CharacterIcon>("character_icon", 190, 206).Init(griffin.def.personality);
        Place<FormationResearchMember>("formation_research_member", 190, 250).Init(griffin, false, null);
    }

    private static T Place<T>(string name, float x, float y) where T : Component
    {
        var piece = Templates.Make<T>(Templates.Get(name), EngineUtil.GetGUICanvas()!.Owner);
        piece.Get<Rectangle>()!.Anchored = new(x, -y);
        return piece;
    }
}
