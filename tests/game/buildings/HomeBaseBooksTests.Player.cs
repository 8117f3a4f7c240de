using Vostle;

namespace Tests;

/// <summary>What a player does with monsters and with the game itself.</summary>
public partial class HomeBaseBooksTests
{
    private const double hour = 3600;

    private static bool IsBagFull => Profile.GetTotalNumCharactersInBag() >= Profile.GetMaxNumCharacters();

    /// <summary>Often somebody whom the altar wants.</summary>
    [Deed]
    private Bill CatchOne()
    {
        if (IsBagFull) return Bill.Nothing;
        var wanted = Altar.GetMissing() is { Count: > 0 } missing ? missing : Altar.GetCurrentTribute().characters;
        return new() { Got = [Catch(wanted[random.Next(wanted.Count)].personality, random.Next(1, 20), TraitID.FOCUS).id] };
    }

    [Deed]
    private Bill FillBag()
    {
        if (random.Next(4) > 0) return Bill.Nothing;
        var got = new List<long>();
        while (!IsBagFull) got.Add(Catch((CharacterPersonality)random.Next(1, 12)).id);
        return new() { Got = got };
    }

    [Deed]
    private Bill Sell()
    {
        if (Anybody(Profile.CanSpare) is not { } monster) return Bill.Nothing;
        long price = monster.GetSellPrice();
        Profile.SellCharacter(monster.id);
        return new(price) { Given = [monster.id] };
    }

    [Deed]
    private Bill PutIntoVault()
    {
        var vault = VostleUtil.GetVault();
        if (Data.gems < vault.GetDepositPrice() || Anybody(Profile.CanSpare) is not { } monster) return Bill.Nothing;
        long price = vault.GetDepositPrice();
        vault.Deposit(monster.id);
        return new(0, -price);
    }

    [Deed(is_free: true)]
    private Bill TakeOutOfVault()
    {
        if (Data.character_vault is [var first, ..]) VostleUtil.GetVault().Withdraw(first.id);
        return Bill.Nothing;
    }

    [Deed(is_free: true)]
    private Bill LockOrUnlock()
    {
        if (Anybody(static _ => true) is { } monster) monster.is_locked = !monster.is_locked && random.Next(3) == 0;
        return Bill.Nothing;
    }

    [Deed(is_free: true)]
    private Bill ChangeTeam()
    {
        var party = Profile.GetParty(random.Next(2));
        if (party.members.Count > 2) party.RemoveMember(party.members[^1]);
        else if (Anybody(monster => !monster.IsDummy() && !party.members.Contains(monster.id)) is { } monster) party.AddMember(monster.id, -1);
        return Bill.Nothing;
    }

    [Deed]
    private Bill LevelMonster()
    {
        if (Anybody(static _ => true) is not { } monster) return Bill.Nothing;
        var (level, price) = (monster.level, monster.GetLevelUpPrice());
        Profile.LevelUpCharacter(monster.id, null);
        return monster.level > level ? new(-price.gold) : Bill.Nothing;
    }

    /// <summary>The donor is used up.</summary>
    [Deed]
    private Bill Learn()
    {
        if (Anybody(static _ => true) is not { } pupil) return Bill.Nothing;
        if (Anybody(other => other != pupil && Profile.CanSpare(other) && pupil.GetTraitsLearnableFrom(other).Count > 0) is not { } donor) return Bill.Nothing;
        Profile.LearnTrait(pupil.id, donor, pupil.GetTraitsLearnableFrom(donor)[0], do_consume: true);
        return new() { Given = [donor.id] };
    }

    /// <summary>Forward more often than back; sometimes it is unknown.</summary>
    [Deed(is_free: true)]
    private Bill ChangeClock()
    {
        var clock = QVTime.instance;
        clock.NetworkNowSecs = random.Next(6) == 0 ? -1 : clock.NowSecs + (random.NextDouble() * 4 - 1) * hour;
        return Bill.Nothing;
    }

    [Deed(is_free: true)]
    private Bill StartAgain()
    {
        if (random.Next(4) > 0) return Bill.Nothing;
        // Nobody pays for the time away.
        Data.last_checkin_time = -1;
        Profile.SaveLocalInstant();
        StartAgain(hours: 0.01);
        HearOfRewards();
        Play();
        Scene.offline_progress.Enabled = false;
        return Bill.Nothing;
    }
}
