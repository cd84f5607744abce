/*
 * Runs one investigation from the data that matches the scene. `Begin` picks the place, prepares
 * the packet, fills the belt, sets out the things and then creates the popup and the hint; `Frame`
 * speaks the opening lines once play starts. Clues are gained through `AddBackpackItem` and merged
 * by `CombineItem`. `CheckFinish` turns the decisive step into a closing action, `FinishMinigame`,
 * which marks success and goes on to `ExitMinigame`, the way out that giving up takes as well.
 */
using static CoreGame.HO_InteractType;
using static CoreGame.HO_ItemID;

namespace CoreGame;

/// <summary>An investigation: the player searches a place, carries what he finds on a belt, and leaves with the decisive step.</summary>
[Minigame(sceneName.HiddenObject_Area01), Minigame(sceneName.HiddenObject_Area01Brankas), Minigame(sceneName.HiddenObject_RumahPlayer)]
[Minigame(sceneName.HiddenObject_GedungTerbengkalai), Minigame(sceneName.HiddenObject_KabinTengahHutan)]
[Minigame(sceneName.HiddenObject_HolidayHouse)]
public sealed class HO_Manager : Minigame
{
    /// <summary>
    /// A full belt refuses further clues in `AddBackpackItem`.
    /// </summary>
    public const int Slots = 5;
    private readonly List<HO_ItemID> backpack = [];
    /// <summary>
    /// Set once the opening lines have been started, so that they are not repeated each frame.
    /// </summary>
    private bool hasBegun;

    /// <summary>The running investigation; null when there is none.</summary>
    public static HO_Manager? Instance => gameBase.instance?.minigame as HO_Manager;

    public Investigation Place { get; private set; } = null!;
    public HiddenObjectPacket Packet { get; private set; } = null!;
    public HO_Popup Popup { get; private set; } = null!;
    public override bool IsCarrying => Popup.Belt.IsCarrying;
    public HO_Hint Hint { get; private set; } = null!;
    /// <summary>The belt, in the order in which things were gained.</summary>
    public IReadOnlyList<HO_ItemID> Backpack => backpack;
    public bool IsTutorial => Place.isTutorial;

    /// <summary>True while the hand points at the hint button and the player can do nothing else.</summary>
    public bool WaitsForHint { get => !PlayerWalks; set => PlayerWalks = !value; }

    protected override musicEnum Theme => musicEnum.mysteryTheme;

    public static string SceneOf(HiddenObjectName investigation) => InvestigationSpot.SceneOf(investigation);

    protected override void Begin()
    {
        // `First` throws when no investigation belongs to this scene, so each scene in the
        // attributes above needs an entry in the library.
        Place = HO_Library.Investigations.First(place => SceneOf(place.investigationName) == Scene.Name);
        var name = Place.investigationName;
        // Without a packet from the caller, a new one leads back to the scene named by the story
        // search, or to `area01` if there is no such search.
        Packet = GameData.minigameData as HiddenObjectPacket
            ?? new(name, $"{StorySearch.Of(name)?.BackToScene ?? sceneName.area01}", Vector2.Zero);
        (Packet.investigationName, Packet.isRunning) = (name, true);
        PetSystem.LeaveHorse();
        (GameData.usingVehicle, GameData.currentWalkPetAlias, PlayerWalks) = (false, petAlias.none, true);
        backpack.AddRange(Place.belt);
        Dress();
        // A zero position means that none was given, and the player stays where the scene put him.
        // Any other is moved to the nearest place on the paths.
        if (Packet.positionInMinigame != Vector2.Zero) Player!.Entity.WorldPosition = Scene.Paths!.Nearest(Packet.positionInMinigame);
        Scene.Camera.Jump();
        // Comes after `Place` is set, because the popup's constructor already asks `IsTutorial`.
        Popup = Canvas.Add(new HO_Popup(this));
        Hint = Entity.Add(new HO_Hint(this));
    }

    public override void Frame()
    {
        // The opening waits until the game is in play, which may be some frames after `Begin`.
        if (hasBegun || !IsInPlay) return;
        hasBegun = true;
        Popup.Say(Place.startGameDialogue, Hint.Offer);
    }

    public override void exitGame() => Popup.ExitClicked();

    /// <summary>
    /// The name must belong to a thing already added under "/things"; an unknown one ends in a null
    /// reference.
    /// </summary>
    public HO_Interactive Thing(string name) => Scene.Reach("/things").Child(name)!.Get<HO_Interactive>()!;

    public void Add(SearchedThing thing) =>
        Scene.Add(thing.Name, thing.At, parent: Scene.Reach("/things")).Add(new HO_Interactive(thing, this));

    public bool CheckBackpack(HO_ItemID item) => backpack.Contains(item);

    public void AddBackpackItem(HO_ItemID item)
    {
        // A clue that finds no room is logged and left out, and the game goes on.
        if (backpack.Count < Slots) backpack.Add(item);
        else Log.Error($"{Scene.Name}: there is no room on the belt for {item}");
    }

    /// <summary>Removes things from the belt that have been used, unless they are needed again.</summary>
    public void RemoveBackpackItem(params HO_ItemID[] items)
    {
        // `Remove` takes out the first match only, so a second copy of a clue would stay, and a
        // clue that is not there is passed over.
        foreach (var item in items)
            if (!DontRemoveBackpackItem(item)) backpack.Remove(item);
    }

    /// <summary>True when the item stays on the belt after use. The screwdriver stays until both of its jobs are done, in any
    /// order.</summary>
    public bool DontRemoveBackpackItem(HO_ItemID item) => HO_Library.GetItemData(item).DontRemoveItem
        || (item == Obeng && !CheckBackpack(KertasPassword) && !CheckBackpack(MemoryCard));

    public void CombineItem(HO_ItemID target, HO_ItemID dragged)
    {
        if (Array.Find(HO_Library.RecipeData, recipe => recipe.Takes(target, dragged)) is not { } recipe)
        {
            Popup.Refuse(dragged, target);
            return;
        }
        // The hint is told of the step by its product, the recipe's item, not by the two clues
        // that went into it.
        Hint.MarkComplete(new(Combine, "", recipe.Item));
        RemoveBackpackItem(target, dragged);
        soundLibrary.playSound(soundEnum.itemDrop);
        // `CheckFinish` runs here, before the reward popup puts the new clue on the belt. It must
        // therefore look for the new clue in `items` and only for older ones in the backpack.
        Popup.ShowReward([recipe.Item], recipe.Dialogues, CheckFinish([recipe.Item], Combine));
    }

    /// <summary>What ends the investigation, if this step is the decisive one; otherwise null. `items` are what the step yields, or
    /// what was dropped.</summary>
    public Action? CheckFinish(HO_ItemID[] items, HO_InteractType type)
    {
        // `GedungTerbengkalai` needs two clues in either order, hence its two lines. If
        // `InvoiceKabin` is already on the belt, combining to get `MemoryCardNoPassword` ends the
        // search; if the card came first, finding the invoice does.
        var isDecisive = (Packet.investigationName, type) switch
        {
            (HiddenObjectName.Area01, Combine) => items.Contains(SidikJari),
            (HiddenObjectName.RumahPlayer, Combine) => items.Contains(NameTagGedung),
            (HiddenObjectName.GedungTerbengkalai, Combine) => items.Contains(MemoryCardNoPassword) && CheckBackpack(InvoiceKabin),
            (HiddenObjectName.GedungTerbengkalai, HiddenClicks) => items.Contains(InvoiceKabin) && CheckBackpack(MemoryCardNoPassword),
            (HiddenObjectName.KabinTengahHutan, Drag) => items.Contains(KunciBersih),
            (HiddenObjectName.HolidayHouse, Drag) => items.Contains(KunciMailbox),
            (HiddenObjectName.Area01Brankas, Combine) => items.Contains(WarisanMbahSen),
            _ => false,
        };
        // The action is only returned, so that the caller can run it after the reward has been
        // shown. For null, `ShowReward` offers a hint instead.
        return isDecisive ? FinishMinigame : null;
    }

    public void FinishMinigame()
    {
        // Must be set before leaving, since `ExitMinigame` hands over the packet as it stands.
        Packet.isSucces = true;
        ExitMinigame();
    }

    public void ExitMinigame()
    {
        // The packet is normalized before it is stored for the next scene; an investigation
        // without a story search skips this.
        StorySearch.Of(Packet.investigationName)?.NormalizeHiddenObjectPacket(Packet);
        (GameData.minigameData, GameData.passedData) = (Packet, null);
        Leave(nameof(sceneName.breakScene));
    }

    private void Dress()
    {
        if (Place.investigationName == HiddenObjectName.RumahPlayer) HO_House.daytimeScript(this);
        else if (Place.investigationName is HiddenObjectName.Area01 or HiddenObjectName.Area01Brankas) HO_Area01.checkArea(Scene);
        // All things are created first and the later ones switched off afterwards, because a thing
        // may reveal another that stands further down the list and `Thing` could not find it yet.
        foreach (var thing in Place.things) Add(thing);
        foreach (var later in Place.things.SelectMany(thing => thing.showObjectAfterDrag.Concat(thing.showObjectAfterTakeHidden)))
            Thing(later).Entity.Active = false;
        // Joining looks its members up by name too, so it also has to follow the loop that adds
        // the things.
        HO_OrderInteractive.Join(this, Place.interactiveColletion);
        foreach (var area in Place.outsideAreas) Scene.Add("outside", area.Box.Center).Add(new HO_OutsideArea(area, this));
    }
}
