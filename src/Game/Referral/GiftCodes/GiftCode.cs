using System.Text;
using System.Text.Json;

namespace CoreGame;

/// <summary>Redeems a gift code: the service says what it brings, is told that it is used, and then the player gets it.</summary>
public static class GiftCode
{
    private const float Limit = 5;
    private const string NotValid = "tX_claimToken_failed", NoAnswer = "tX_claimToken_noAnswer", Unknown = "No data found";

    /// <summary>Whether anybody gives out codes for this game: a service that is set up, or its own player in a file.</summary>
    public static bool IsOffered => Service.WebApi.IsOutside || App.Files.Exists("gift-codes.json");

    /// <summary>Either the claim to pay, or what to tell the player.</summary>
    public static async Task<(Claim? Claim, string Refusal)> Redeem(string code)
    {
        var claim = new Claim(ClaimKind.GiftCode, code);
        // Some codes are good for more than one time; the service knows
        while (ClaimBook.IsPaid(claim)) claim = claim with { Place = claim.Place + 1 };
        // What a full disk cannot keep must not be used up
        if (FolderTrouble.Find() is { } trouble) return (null, TextLibrary.showText("tX_folder_warning", trouble));
        // Perhaps the last answer got lost, or the last game was not saved
        var due = ClaimBook.Due(code);
        if (due != null) claim = due;
        else if (await Ask("/validate_newlootboy", code, ("appversion", AppVersion)) is { } reply)
            claim = claim with { Gift = Read(reply) };
        else return Refuse(NoAnswer);
        if (claim.Gift?.Rewards() is not { Count: > 0 } rewards) return Refuse(NotValid);
        if (!claim.Gift.IsFromPartner() && GameData.TOKEN_CLAIM_STATE) return Refuse("tX_claimToken_alreadyClaim");
        if (NothingNew(rewards) is { } known) return (null, TextLibrary.showText("tX_claimToken_alreadyClaimProduct", NameOf(known)));

        ClaimBook.Add(claim);
        if (await Ask("/update_newlootboy", code) is not { } answer) return Refuse(NoAnswer);
        if (due != null || !answer.Contains(Unknown)) return (claim, "");
        ClaimBook.Drop(claim.Equals);
        return Refuse(NotValid);
    }

    /// <summary>Makes the gift the running game's own, which is then led to save. The popup pays what it is given.</summary>
    public static void Pay(Claim claim, PopUpManager popups)
    {
        ClaimBook.Pay(claim);
        GameData.TOKEN_CLAIM_STATE |= !claim.Gift!.IsFromPartner();
        GameData.tokenClaimNotSavedDetected = true;
        popups.InstantiatePopup(popupName.multipleRewards, new multipleRewardPacket(claim.Gift.Rewards().ConvertAll(Line)));
    }

    private static string AppVersion => string.Concat(GameManager.Version.Where(letter => letter is not ('.' or 'r' or 'b')));

    private static (Claim?, string) Refuse(string key) => (null, TextLibrary.showText(key));

    /// <summary>Clothes and pets are there only once.
    /// A code that brings nothing else would be wasted, and so is one with the pink dress.</summary>
    private static RewardItem? NothingNew(List<RewardItem> rewards) => rewards.TrueForAll(IsOwned) ? rewards[0]
        : rewards.Find(reward => reward.costume is { libraryIndex: (int)costume.BajuPink } && IsOwned(reward));

    private static bool IsOwned(RewardItem reward) =>
        reward.costume is { } clothes ? GameData.OWNED_COSTUME[clothes.libraryIndex] > 0 : reward.pet is { hasHome: true };

    private static string NameOf(RewardItem reward) => reward.costume is { } clothes ? TextLibrary.showText(clothes.CostumeName)
        : NPCDataLibrary.choosePetName(reward.pet!);

    private static QuestReward Line(RewardItem reward) =>
        reward.item != null ? new(reward.item, reward.itemAmmount)
        : reward.costume != null ? new(reward.costume)
        : reward.pet != null ? new(reward.pet)
        : new(reward.money, -1, reward.coupon);

    /// <summary>Nothing when the service does not answer, or the player has no account there. An answer may have no words.</summary>
    private static async Task<string?> Ask(string path, string code, params (string, string)[] more)
    {
        if (!SYSTEM.User.IsSignedIn || !adTool.CheckForInternetConnection()) return null;
        var reply = await Web.Post(Service.WebApi.At(path), Limit, [("userid", SYSTEM.User.ID), ("tokenid", code), .. more]);
        return reply.Result is { } text ? Encoding.UTF8.GetString(text) : null;
    }

    private static TokenResult? Read(string reply)
    {
        if (reply.Contains(Unknown)) return null;
        try
        {
            return JsonSerializer.Deserialize<TokenResult>(reply, Web.Strict);
        }
        catch (JsonException e)
        {
            Log.Warn($"The answer to a gift code cannot be read: {e.Message}");
            return null;
        }
    }
}
