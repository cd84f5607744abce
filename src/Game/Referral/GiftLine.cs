using System.Globalization;
using System.Text.Json.Serialization;

namespace CoreGame;

/// <summary>A line of a reward, as the services write it. The identifier contains a kind and an index in that kind's list, such as
/// "item_45". If it contains several kinds, the first counts.</summary>
public sealed record GiftLine(string? Identifier, int Ammount)
{
    private const int MostPieces = 99, MostMoney = 1_000_000;

    /// <summary>False for a line of no known kind, which is only a note.</summary>
    [JsonIgnore] public bool IsGift => Kind != null;

    /// <summary>Null for a thing that this version of the game does not know, and for an amount that is too large.</summary>
    [JsonIgnore] public RewardItem? Reward => Kind switch
    {
        "money" => Ammount is > 0 and <= MostMoney ? new(Ammount) : null,
        "coupon" => Ammount is > 0 and <= MostMoney ? new(Ammount, "coupons") : null,
        "item" => Ammount is > 0 and <= MostPieces && At(itemLibrary.instance.ReferenceItemList) is { type: not itemTypeEnum.unused } item
            ? new(item) { itemAmmount = Ammount } : null,
        "costume" => At(CostumeLibrary.instance.ReferenceCostumeList) is { } costume ? new(costume) : null,
        "pet" => At(NPCDataLibrary.petDataList) is { } pet ? new(pet) : null,
        _ => null,
    };

    private string? Kind => Array.Find(["money", "coupon", "item", "costume", "pet"], kind => Identifier?.Contains(kind) == true);

    public static List<RewardItem> Read(IEnumerable<GiftLine?>? lines) =>
        [.. (lines ?? []).Select(line => line?.Reward).OfType<RewardItem>()];

    private T? At<T>(T[] list) where T : class =>
        int.TryParse(string.Concat(Identifier!.Where(char.IsAsciiDigit)), NumberStyles.None, CultureInfo.InvariantCulture, out var place)
            ? list.ElementAtOrDefault(place) : null;
}
