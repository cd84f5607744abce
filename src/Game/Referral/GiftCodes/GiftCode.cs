using System.Text;
using System.Text.Json;

namespace CoreGame;

/// <summary>Redeems a gift code: asks the service for the rewards, tells it that the code is used, and then pays the player.</summary>
public static class GiftCode
{
    private const float Limit = 5;
    private const string NotValid = "tX_claimToken_failed", NoAnswer = "tX_claimToken_noAnswer", Unknown = "No data found";

    /// <summary>True when there is a service for gift codes, or a file with codes in the player's folder.</summary>
    public static bool IsOffered => Service.WebApi.IsOutside || App.Files.Exists("gift-codes.json");

    /// <summary>Returns the claim to pay or, if that is null, a message for the player.</summary>
    public static async Task<(Claim? Claim, string Refusal)> Redeem(string code)
    {
        var claim = new Claim(ClaimKind.GiftCode, code);
        // Some codes can be used several times, and only the service knows which, so ask it again
        while (ClaimBook.IsPaid(claim)) claim = claim with { Place = claim.Place + 1 };
        // If the disk is full, the reward could not be saved, so do not use up the code
        if (FolderTrouble.Find() is { } trouble) return (null, TextLibrary.showText("tX_folder_warning", trouble));
        // The code may already be used up without a reward, if an answer was lost or the game was not saved
        var due = ClaimBook.Due(code);
        if (due != null) claim = due;
        else if (await Ask("/validate_newlootboy", code, ("appversion", AppVersion)) is { } reply)
            claim = claim with { Gift = Read(reply) };
        else return Refuse(NoAnswer);
        if (claim.Gift?.Rewards() is not { Count: > 0 } rewards) return Refuse(NotValid);
        if (!claim.Gift.IsFromPartner() && GameData.TOKEN_CLAIM_STATE) return Refuse("tX_claimToken_alreadyClaim");
        if (NothingNew(rewards) is { } known) return (null, TextLibrary.showText("tX_claimToken_alreadyClaimProduct", NameOf(known)));

        ClaimBook.Add(claim);
        if (await Ask("/update_newlootboy", claim.Code) is not { } answer) return Refuse(NoAnswer);
        if (due != null || !answer.Contains(Unknown)) return (claim, "");
        ClaimBook.Drop(claim.Equals);
        return Refuse(NotValid);
    }

    /// <summary>Notes in the running game that it has the gift, and opens the popup that pays it. The player is then asked to
    /// save.</summary>
    public static void Pay(Claim claim, PopUpManager popups)
    {
        ClaimBook.Pay(claim);
        GameData.TOKEN_CLAIM_STATE |= !claim.Gift!.IsFromPartner();
        GameData.tokenClaimNotSavedDetected = true;
        popups.InstantiatePopup(popupName.multipleRewards, new multipleRewardPacket(claim.Gift.Rewards().ConvertAll(Line)));
    }

    private static string AppVersion => string.Concat(GameManager.Version.Where(letter => letter is not ('.' or 'r' or 'b')));

    private static (Claim?, string) Refuse(string key) => (null, TextLibrary.showText(key));

    /// <summary>A reward that the player already owns, if the code would be wasted on him; otherwise null. It is wasted if he owns all of
    /// its rewards, or if it contains the pink dress and he has that.</summary>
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

    /// <summary>The service's reply, which may be empty. Null without a connection, an account or an answer.</summary>
    private static async Task<string?> Ask(string path, string code, params (string, string)[] more)
    {
        if (!SYSTEM.User.IsSignedIn || !adTool.CheckForInternetConnection()) return null;
        var reply = await Web.Post(Service.WebApi.At(path), Limit, [("userid", SYSTEM.User.ID), ("tokenid", code), .. more]);
        if (reply.IsFail) Log.Warn($"No answer to a gift code: {reply.Message}");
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
