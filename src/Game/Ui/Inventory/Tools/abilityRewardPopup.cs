/*
 * Gives the player a tool passed in as stored data and announces it. The ability is matched to a
 * tool and a text, then the plain make is loaded for its picture and name; only when both succeed
 * is the tool recorded as owned.
 */
namespace CoreGame;

/// <summary>A tool that a cutscene gives to the player.</summary>
public sealed record AbilityItem(abilityEnum ability);

/// <summary>Tells that the player has got a tool, and gives it to him.</summary>
[Popup(popupName.abilityReward)]
public sealed class abilityRewardPopup : RewardPopup
{
    public abilityRewardPopup() => closeButton = OKButton;

    public override void processStoredData(object? storedData)
    {
        base.processStoredData(storedData);
        (AbilityId Tool, string Text)? gift = (storedData as AbilityItem)?.ability switch
        {
            abilityEnum.scavenging => (AbilityId.scavengingGlove, "tX_gotGlove"),
            abilityEnum.fishing => (AbilityId.fishingRod, "tX_gotFishingrod"),
            abilityEnum.wateringCan => (AbilityId.wateringCan, "tX_iGotItem"),
            _ => null,
        };
        // The suffix 0 is the plain make. Missing or unknown data closes the popup before GameData
        // is touched.
        if (gift is not { } got || JsonConvertionHelper.GetAbilityFromResource($"{(int)got.Tool}_0") is not { } tool)
        {
            Log.Warn($"{storedData ?? "nothing"} is no tool to give");
            closeMenu();
            return;
        }
        // Anything above 0 counts as owned in ToolKind.IsOwned.
        GameData.ABILITIES_DATA[(int)got.Tool] = 1;
        ShowOn(frame, Picture.Load(tool.iconSprite), TextLibrary.showText(got.Text, TextLibrary.showText(tool.names)));
    }
}
