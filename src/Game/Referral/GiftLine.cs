using System.Globalization;
using System.Text.Json.Serialization;

namespace CoreGame;

/// <summary>A line of a reward as the services write it. The identifier names a kind and, with its digits, a place in that kind's list,
/// such as "item_45"; of several kinds the first counts.</summary>
public sealed record GiftLine(string? Identifier, int Ammount)
{
    private const int MostPieces = 99, MostMoney = 1_000_000;

    /// <summary>Lines of no known kind are notes of whoever wrote them.</summary>
    [JsonIgnore] public bool IsGift => Kind != null;

    /// <summary>Nothing for what this version of the game does not know, or for more than a purse or a bag would survive.</summary>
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
