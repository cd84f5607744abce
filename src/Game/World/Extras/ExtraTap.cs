/*
 * Turns a tap on an extra into a conversation, a choice of buttons or a popup. Answer is the way
 * in: town news comes first, then the extra's function selects one method, and normal extras go
 * through PlayPartInStory before they just talk. Most paths end in Say or Offer, which hand the
 * result to the scene. The record, name and place are read once, when the object is made, and
 * shared by all methods.
 */
using Function = CoreGame.NPCOptionButtonFunctionsEnum;

namespace CoreGame;

/// <summary>Answers a tap on an extra, a person who is not a resident. What happens depends on the extra's function.</summary>
internal sealed partial class ExtraTap(gameBase scene, NPCInteraction extra)
{
    private const string Tower = nameof(sceneName.inside_pentHouse);
    private readonly extraNPC role = extra.Role;
    private readonly string name = extra.Entity.Name, place = scene.GetSceneName();

    public void Answer()
    {
        // News takes the place of the function, so a shopkeeper with something to tell does not
        // open his shop on this tap.
        if (TownNews.ToTell(role) is { } news)
        {
            Say(Talk.Of([news]));
            return;
        }
        switch (role.NPCFunction)
        {
            case extraNPCFunction.normal:
                if (!PlayPartInStory()) Say(extra.NextTalk(), extra.passedData);
                break;
            case extraNPCFunction.storeKeeper:
                Serve();
                break;
            case extraNPCFunction.unlistedQuestGiver:
                Ask();
                break;
            case extraNPCFunction.conditionQuestGiver:
                ShareProduce();
                break;
            case extraNPCFunction.EventGateway:
                Invite();
                break;
            case extraNPCFunction.GiveItem:
                GivePresent();
                break;
            default:
                Say(extra.NextTalk());
                break;
        }
    }

    /// <summary>Opens the shop. On Sundays a player who leads the town may collect the rent instead;
    /// the doorman in the lobby pays it for the tower.</summary>
    private void Serve()
    {
        // Rent for the tower is looked up under the penthouse scene, so the lobby must be
        // translated before the check and before the rent choice is built.
        var shop = place == nameof(sceneName.inside_lobby) ? Tower : place;
        // These two popups offer the rent themselves
        if (role.popupToOpen is not (popupName.openingMebelPopUp or popupName.bangunanMenu) && gameBase.IsRentalShopReady(shop))
            Offer(new popupAspect(role.popupToOpen), new rentalShopAspect(new(shop)));
        else OpenShop(role.popupToOpen);
    }

    /// <summary>Opens a shop. Most shops show their keeper with his greeting; for the others he greets the player beforehand.</summary>
    private void OpenShop(popupName shop)
    {
        // The opening of the shop travels as the packet of the talk. As it is not null, Say starts
        // the conversation even when the keeper has no greeting.
        if (PopupTemplates.Is<BuyMenu>(shop) || PopupTemplates.Is<DialogueSystem>(shop)) scene.InstantiatePopup(shop);
        else Say(extra.NextTalk(), () => scene.InstantiatePopup(shop));
    }

    private void Ask()
    {
        // A finished request comes first, then the reminder for a player who has heard it. Without
        // reminder lines the request itself is told again.
        var talk = extra.RequestIsDone ? First(role.AfterRequestDialogue)
            : extra.IsAlreadyFirstMeet && role.requestUnDoneDialogue.Length > 0 ? First(role.requestUnDoneDialogue)
            : extra.NextTalk();
        // Must follow the choice of the talk: it sets IsAlreadyFirstMeet, and done earlier, the
        // first tap would already give the reminder.
        extra.NoteRequest();
        Say(talk);
    }

    /// <summary>Gives farm produce, at most once a day. The more cows and chickens there are, the better the chance.</summary>
    private void ShareProduce()
    {
        var produce = new List<ItemEnum>();
        // The flag is tested only before the loop, so a second kind of animal still gets its
        // chance after the first has set it. It is set even when luck fails, but stays clear when
        // there are no animals, and the player can then try again the same day.
        if (!GameData.PARENT_MEAT_DAILY_REWARDS)
            foreach (var (i, condition) in role.conditionQuests.Index())
            {
                var animals = condition == conditionQuest.haveCow ? GameData.COW_AMMOUNT : GameData.CHICKEN_AMMOUNT;
                if (animals == 0) continue;
                GameData.PARENT_MEAT_DAILY_REWARDS = true;
                // The random number is at least 0 and below 1. With 5 animals of at most 10, luck
                // is that number times 3 and passes 1 in about two of three cases. With a sixth of
                // the maximum or less it never does.
                var luck = App.Random.NextSingle() * 6 * animals / GameData.FARM_MAX_AMMOUNT[(int)condition];
                // The rewards are matched to the conditions by position, so the arrays must stay
                // in step.
                if (luck > 1 && role.conditionQuestsRewards[i] == extraNPCRequirementType.item)
                    produce.AddRange([role.itemConditionRewardType[i], .. role.extraItemConditionRewardType[i].items]);
            }
        if (produce.Count == 0)
        {
            Say(extra.NextTalk());
            return;
        }
        var packet = NPCPlacer.Rewards(produce);
        packet.thingsToAnnounce = [.. produce.Select(item => $"{itemLibrary.GetItemName(item)} + 1")];
        scene.InstantiatePopup(popupName.multipleRewards, packet);
    }

    private void Invite()
    {
        var holiday = role.eventtype;
        var isLunar = holiday == BigEventTypeName.LunarNewYear && role.eventNumber == LionDance.EventNumber;
        // The lion dance asks whether its minigame is ready, Independence Day has a flag for
        // today, and other holidays count as over once they are kept. An extra without a holiday
        // is never over.
        var isOver = isLunar ? !gameBase.IsReadyMinigameLunarNewYear()
            : holiday == BigEventTypeName.IndependenceDay ? GameData.PlayIndependenceGamesToday
            : holiday != BigEventTypeName.None && Feast.IsKept(holiday);
        // The order matters: a feast not yet joined but closed for today gives a notice instead of
        // an invitation. After the event the extra's own lines are used in turn, and a standard
        // text only if he has none.
        if (!isOver && Feast.Of(holiday) is { IsOverForToday: true }) scene.startConversation(TextLibrary.showText("tX_feastOverToday"));
        else if (!isOver) Offer(new functionAspect(isLunar ? Function.Lunar2025 : Function.joinEvent, null, holiday, role.eventNumber));
        else if (role.NPCDialogueAfterEvent.Length > 0) Say(Talk.Of(Turns.Next(role.NPCDialogueAfterEvent).dialogueScript));
        else scene.startConversation(TextLibrary.showText(isLunar ? "tX_playAgainLunarGames" : "tX_alreadyJoinBigEvent"));
    }

    private void GivePresent()
    {
        // Claiming marks the present as given before the talk that carries it starts, so another
        // tap finds it already claimed.
        if (ClaimPresent())
        {
            Say(extra.NextTalk(), extra.passedData);
            return;
        }
        var talk = First(role.itemGivenNPCDialogue);
        // The waiting time is added to the first line only, and the count check guards Texts[0]
        // against an empty talk. `with` puts the new text into a copy and leaves the first talk as
        // it was.
        if (name == "pemberiKurban" && talk.Texts.Count > 0)
            talk = talk with { Texts = [$"{talk.Texts[0]} {timeTool.getTimeBeforeKurbanClaim()}", .. talk.Texts.Skip(1)] };
        Say(talk);
    }

    /// <summary>Returns false when the player has had this present already.</summary>
    private bool ClaimPresent()
    {
        // Extras not named here keep no note of their present and can give it at each tap.
        switch (name)
        {
            case "pemberiTakjil":
                return Claim(ref GameData.hasTakjilGivenToday);
            case "Santa":
                return Claim(ref GameData.RECEIVED_SANTA_GIFT);
            case "pemberiKurban":
                if (!timeTool.checkValidKurbanReward()) return false;
                GameData.lastKurbanRewardDate = $"{RealDate.Now.Ticks}";
                return true;
            default:
                return true;
        }
    }

    /// <summary>
    /// Works on the caller's own flag through the reference: the first call sets it and returns
    /// true, later ones return false until the flag is cleared elsewhere.
    /// </summary>
    private static bool Claim(ref bool isGiven)
    {
        if (isGiven) return false;
        isGiven = true;
        return true;
    }

    /// <summary>
    /// An empty list gives a talk without lines, which Say passes over when there is no packet.
    /// </summary>
    private static Talk First(extraNPCDialogue[] talks) => Talk.Of(talks.FirstOrDefault()?.dialogueScript ?? []);

    private void Say(Talk talk, object? packet = null)
    {
        // A packet alone is enough to start the conversation, so a reward is not lost when the
        // extra has no lines.
        if (talk.Texts.Count > 0 || packet != null) scene.startConversation(talk, name, packet);
    }

    /// <summary>
    /// The choices become buttons in the order given, so Serve lists the shop before the rent.
    /// </summary>
    private void Offer(params OptionAspect[] choices) => scene.InstantiatePopup(popupName.NPCOption, new NPCOptionPacket
    {
        NPCGameObject = extra.Entity, buttonIdentifierList = [.. choices.Select(choice => new NPCOption("", choice))],
    });
}
