namespace CoreGame;

/// <summary>Lets a pet search near the player. Goats search glittering heaps, other pets dig in mounds, and some do both.</summary>
public sealed class PetNose(petData pet, PetFigure figure, Walker walker)
{
    private const float findRadius = 4, getRadius = 0.8f, DigSeconds = 1.5f, ChanceOfNothing = 0.5f;
    private readonly List<Component> outOfReach = [];
    private Component? currentTarget;
    private Entity? notifIndicator;
    private bool isDigging;

    private bool Searches => pet.gettingItems && pet.learns.Contains(petAbilityType.givingItem);
    private bool Rummages => PetSystem.IsGoat(pet) || pet.alias == petAlias.horse01;
    private bool Digs => pet.alias is not (petAlias.kambing01 or petAlias.kambing02);

    /// <summary>Does one step of the search. Returns true while the pet is busy with it.</summary>
    public bool Search()
    {
        if (!Searches || (currentTarget != null && !HoldsSomething(currentTarget))) Forget();
        else if (currentTarget == null) Sniff();
        else if (isDigging && figure.Doing != Trick.Dig) Fetch();
        else if (!isDigging) Approach(currentTarget);
        return currentTarget != null;
    }

    public void Forget()
    {
        notifIndicator?.Destroy();
        (currentTarget, notifIndicator, isDigging) = (null, null, false);
    }

    private static bool HoldsSomething(Component spot) => spot is garbage { Glitters: true } or petTreasureSpot { isEnabled: true };

    private void Sniff()
    {
        if (scavengingManager.instance is not { } places) return;
        currentTarget = (Rummages ? FirstNear(places.Spots) : null) ?? (Digs ? FirstNear(places.Mounds) : null);
        if (currentTarget == null) return;
        notifIndicator = effectGenerator.addPetNotifIndicator(figure.Entity);
        notifIndicator.Position = new(0, figure.Height + 0.45f);
        soundLibrary.playSound(PetNature.Of(pet).Voice);
        SetOutFor(currentTarget);
    }

    private Component? FirstNear(Component[] spots)
    {
        foreach (var spot in spots)
            if (HoldsSomething(spot) && Vector2.Distance(spot.Position, figure.Position) <= findRadius && !outOfReach.Contains(spot))
                return spot;
        return null;
    }

    /// <summary>Sends the pet to the side of the spot, because digging is drawn only from the side.</summary>
    private void SetOutFor(Component spot)
    {
        walker.Speed = petController.GetSpeed();
        walker.GoTo(spot.Position + new Vector2(Math.Sign(figure.Position.X - spot.Position.X) * getRadius * 0.8f, -0.1f));
    }

    private void Approach(Component spot)
    {
        if (walker.HasGoal || walker.IsWalking) return;
        // A heap blocks the way itself, so the pet searches it from the edge
        if (Vector2.Distance(spot.Position, figure.Position) <= getRadius * 2)
        {
            isDigging = true;
            figure.TurnTo(spot.Position);
            figure.Do(Trick.Dig, DigSeconds);
            soundLibrary.playSound(soundEnum.digging);
            return;
        }
        // The pet was held up on the way, or there is a fence between
        SetOutFor(spot);
        if (Vector2.Distance(spot.Position, walker.Goal) <= getRadius * 2) return;
        outOfReach.Add(spot);
        Forget();
    }

    /// <summary>Gives the player what the pet has found, and uses up the spot.</summary>
    private void Fetch()
    {
        var (scene, spot) = (gameBase.instance!, currentTarget);
        Forget();
        (spot as garbage)?.Rummage();
        (spot as petTreasureSpot)?.DigUp();
        if (spot is petTreasureSpot && App.Random.NextSingle() < ChanceOfNothing)
        {
            figure.Do(Trick.Watch);
            PopUpManager.queuePopup(ConversationPacket.Of(portraitOption.Anonim, null, TextLibrary.showText("tX_petItem_fail")));
            return;
        }
        // In rubbish an animal finds only the commonest things, however lucky its master is
        var (luck, table) = spot is garbage ? (0, itemData.FindsIn(scene.Scene.Name)) : (GameData.LUCK, itemData.MoundIn(scene.Scene.Name));
        var found = itemLibrary.GetRandomItem(luck, GameData.MAX_STAT_LEVEL, table, ignoreRarity: false, ignoreLevel: false);
        figure.Do(PetNature.Of(pet).Joy);
        PopUpManager.Queue(popupName.generalReward, new RewardItem(itemLibrary.instance.ReferenceItemList[found]));
    }
}
