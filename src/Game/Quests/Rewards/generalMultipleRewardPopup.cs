/*
 * Pays a whole multipleRewardPacket as soon as it arrives, then shows it. Lines first merges the
 * rewards, then each line is granted and queued. The head of the queue is the reward on screen: OK
 * or Back removes it and shows the next, and an empty queue closes the popup. Closing announces
 * the packet's texts and then does what passedData asks for, either settling the wife's work or
 * restarting the scene.
 */
namespace CoreGame;

/// <summary>Shows several rewards, one after another or all in one parcel.</summary>
[Popup(popupName.multipleRewards)]
public sealed class generalMultipleRewardPopup : RewardPopup
{
    private const float BetweenTexts = 0.7f, BeforeSkill = 0.5f, ParcelWidth = 190;
    private const int SkillGain = 5;
    private readonly Queue<RewardItem> rewards = [];
    private multipleRewardPacket packet = new();

    public generalMultipleRewardPopup()
    {
        OKButton.OnClick(GoToNextReward);
        Back += GoToNextReward;
    }

    public override void processStoredData(object? storedData)
    {
        base.processStoredData(storedData);
        packet = storedData as multipleRewardPacket ?? packet;
        foreach (var reward in Lines(packet.rewards))
        {
            Grant(reward, reward.itemAmmount);
            rewards.Enqueue(reward);
        }
        // A parcel with a single line is shown like any single reward.
        if (packet.IsOneParcel && rewards.Count > 1) ShowParcel();
        else ShowNext();
    }

    public override void closeMenu()
    {
        // Without this a second call would repeat the texts and settle or restart again.
        if (!IsAlive) return;
        base.closeMenu();
        var texts = packet.thingsToAnnounce ?? [];
        for (var i = 0; i < texts.Length; i++) effectGenerator.generateEffectFromPlayer(texts[i], i * BetweenTexts);
        switch (packet.passedData)
        {
            case NPCOptionButtonFunctionsEnum.takeSomething:
                // The delay adds up the starting times of the texts, plus BeforeSkill: three texts
                // start at 0, 0.7 and 1.4, so the skill text gets 2.1 + 0.5 = 2.6.
                SettleWifesWork(texts.Length * (texts.Length - 1) / 2 * BetweenTexts + BeforeSkill);
                break;
            case BigEventTypeName.EidAdha:
                _gamebase.restartScene();
                break;
        }
    }

    /// <summary>Pieces of one item come together; money and coupons are added up and come last.</summary>
    private static List<RewardItem> Lines(List<QuestReward> rewards)
    {
        var lines = new List<RewardItem>();
        var (money, coupons) = (0, 0);
        foreach (var reward in rewards)
        {
            money += Math.Max(0, reward.money);
            coupons += Math.Max(0, reward.coupon);
            // The item number wins; reward.item serves only when the list has nothing at that
            // number.
            if ((itemLibrary.instance.ReferenceItemList.ElementAtOrDefault(reward.itemID) ?? reward.item) is { } item)
            {
                // Two pieces and three pieces of the same item become one line of five.
                if (lines.Find(line => line.item == item) is { } same) same.itemAmmount += reward.itemAmmount;
                else lines.Add(new(item) { itemAmmount = reward.itemAmmount });
            }
            if (reward.costume is { } costume) lines.Add(new(costume));
            if (reward.pet is { } pet) lines.Add(new(pet));
        }
        if (money > 0) lines.Add(new(money));
        if (coupons > 0) lines.Add(new(coupons, "coupons"));
        return lines;
    }

    private void GoToNextReward()
    {
        rewards.TryDequeue(out _);
        ShowNext();
    }

    private void ShowNext()
    {
        if (!rewards.TryPeek(out var reward))
        {
            closeMenu();
            return;
        }
        Show(reward);
        frame.Note = reward.item == null ? RewardPayment.Whereabouts(reward) : $"X {reward.itemAmmount}";
    }

    private void ShowParcel()
    {
        foreach (var reward in rewards)
        {
            var slot = frame.Things.Add(new SlotImage(RewardPayment.PictureOf(reward), ParcelWidth) { Chosen = true });
            slot.Add(new Sparkles());
            if (reward.itemAmmount > 1) slot.Add(new CountTag($"{reward.itemAmmount}", new(ParcelWidth / 2, -ParcelWidth / 2)));
        }
        frame.Text = TextLibrary.showText("tX_iGotItem", string.Join(", ", rewards.Select(RewardPayment.NameOf)));
        // Everything is on screen already, so with an empty queue the next OK closes the popup.
        rewards.Clear();
        soundLibrary.playSound(soundEnum.success);
    }

    /// <summary>Ends the wife's work for the player. When it has turned out well, she gains skill.</summary>
    private static void SettleWifesWork(float delay)
    {
        // Both are read before the reset, which ends the request even when no skill is gained.
        var (skill, result) = ((wifeSkillType)GameData.HUSBAND_REQUEST, (ItemEnum)GameData.HUSBAND_REQUEST_RESULT);
        (GameData.HUSBAND_REQUEST, GameData.HUSBAND_REQUEST_TODAY, GameData.HUSBAND_REQUEST_RESULT) = (-1, false, -1);
        // The name lookup must stay first: it turns away a skill without a name before its number
        // is used as an index.
        if (!GameData.WifeSkillTypeNames.TryGetValue(skill, out var name)
            || (itemData.husbandRequestZonk.TryGetValue(skill, out var failures) && failures.Contains(result))
            || GameData.WIFE_SKILL[(int)skill] >= GameData.WIFE_COURSE_MAX_LEVEL[(int)skill]) return;
        GameData.WIFE_SKILL_XP[(int)skill] += SkillGain;
        effectGenerator.generateEffectFromPlayer($"{TextLibrary.showText(name)} +{SkillGain}", delay);
    }
}
