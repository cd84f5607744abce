/*
 * Walks up to counters, stalls, boards and rooms and checks what they open, sell or pay. Enter
 * sets the clock, loads a scene and reads away what greets the player; then Habits uses a thing
 * there and the test looks at the popup or at GameData. Some tests let Habits find the way itself
 * through Visit and Work. GameData is static, so a test writes the state it depends on before it
 * enters a scene or acts.
 */
using CoreGame;
using Tirovan.Engine;
using Tirovan.Tools;

namespace Tirovan.Tests;

/// <summary>What counters, stalls and boards open when a player walks up to them.</summary>
public sealed class CounterTests : IDisposable
{
    /// <summary>Shops whose counter shows something else first.</summary>
    private static readonly Dictionary<popupName, popupName> entrances = new()
    {
        [popupName.buyBangunan] = popupName.bangunanMenu,
        [popupName.buyTatang] = popupName.TatangPopup,
        [popupName.buyMenuSecretStore] = popupName.secretStorePopup,
    };

    private readonly Player player = Habits.AfterTheOpening();
    private readonly Habits he;

    /// <summary>
    /// Built here because a field initializer cannot refer to another instance field.
    /// </summary>
    public CounterTests() => he = new(player);

    public void Dispose() => player.Dispose();

    /// <summary>
    /// Clock and energy are written before the load, so the scene starts with them. The wait
    /// compares scene objects and not names, so a scene can also be entered again from itself, as
    /// the shop loop does at one hour after another. ReadOn then clears what has opened on arrival.
    /// </summary>
    private void Enter(string scene, int hour)
    {
        // A feast only opens with an invitation
        if (scene is nameof(sceneName.IdulFitriScene) or nameof(sceneName.IdulAdhaScene))
            GameData.currentEnteringEvent = BigEventTypeName.EidFitr;
        (GameData.currentTime, GameData.energy) = (hour * 60, 100);
        var before = player.Scene;
        App.Scenes.Load(scene);
        player.Until(() => player.Scene != before, scene, 5);
        he.ReadOn();
    }

    [Theory]
    [InlineData("inside_bank", "teller", popupName.transactionBank), InlineData("inside_cinemak", "loket", popupName.watchMovie)]
    [InlineData("inside_rumah", "televisi", popupName.watchMovie), InlineData("inside_kosan02", "televisi", popupName.watchMovie)]
    [InlineData("inside_kantorLurah", "loket", popupName.civilOffice), InlineData("inside_secretStore", "meja", popupName.pesugihanPopup)]
    [InlineData("inside_tokoMebel", "kasir", popupName.upgradeKulkasPopUp), InlineData("inside_kosan02", "kaca", popupName.training)]
    [InlineData("inside_tokoBangunan", "kasir", popupName.buyAbilityBangunan), InlineData("inside_gym", "samsak", popupName.training)]
    [InlineData("inside_rumah_secondFloor", "currentFitnessItem", popupName.training)]
    public void Services_and_upgrades_are_within_reach(string scene, string thing, popupName popup)
    {
        // Set before the scene is loaded, since the rows include rooms of a home.
        GameData.KOSAN = 3;
        Enter(scene, 13);
        he.Use(thing);
        he.Reach(popup);
    }

    [Fact]
    public void A_film_pays_after_its_commercial()
    {
        Enter("inside_cinemak", 13);
        // Taken after arrival, so that the five coupons asserted below come from the film.
        var coupons = GameData.coupon;
        he.AskFor(popupName.watchMovie, "loket");
        player.Tap(TextLibrary.showText("tX_DocumentaryText01"));
        player.Wait(0.5f);
        he.Press("yes");
        he.ReadOn();
        // Exactly one commercial may have been shown; none or two would fail here.
        Assert.Single(he.Read, name => name.StartsWith("commercial", StringComparison.Ordinal));
        Assert.Equal((coupons + 5, "inside_cinemak"), (GameData.coupon, player.Scene.Name));
    }

    /// <summary>Different people serve at different times of the day.</summary>
    [Fact]
    public void Every_item_shop_sells_at_its_counter_whoever_is_on_duty()
    {
        // Takes the shops from the popup templates, so a new shop is tested without being named
        // here. The count below has to be changed with it, and it keeps a filter that finds too
        // little from passing unnoticed.
        var shops = PopupTemplates.Names.Where(PopupTemplates.Is<BuyMenuItem>).ToArray();
        Assert.Equal(22, shops.Length);
        foreach (var shop in shops)
        {
            // A shop with an entry in the table is sought by the popup that its counter shows
            // first: buyTatang by way of TatangPopup. A shop without one is sought by its own
            // name.
            var (scene, counter) = Ways.To(entrances.GetValueOrDefault(shop, shop));
            var visits = 0;
            // A counter with a list of servers is tried at five hours, to meet different people on
            // duty. Two hours will do for the others.
            foreach (var hour in counter.Serves.Length > 0 ? (int[])[10, 13, 16, 19, 22] : [16, 22])
            {
                // IsOpen is handed a name and no hour, so the clock has to be set before it is
                // asked.
                GameData.currentTime = hour * 60;
                // An outdoor stall has hours of its own and is asked for by its counter's name; an
                // indoor shop goes by its scene. Closed hours are skipped and do not count as
                // visits.
                if (!OpeningHours.IsOpen(counter.Is == nameof(outdoorStore) ? counter.Name : scene)) continue;
                // A feast ends at nightfall
                if (scene == nameof(sceneName.IdulAdhaScene) && hour >= 18) continue;
                Enter(scene, hour);
                // Carts are not always in the street
                if (!player.Scene.Find(counter.Path)!.Active)
                    player.Scene.All<GroupPart>().First(part => part.Entity.Name == counter.Name).Entity.Parent!.Active = true;
                // AskFor gets the shop itself and not its entrance, so a menu that comes first has
                // to be passed on the way.
                he.AskFor(shop, counter.Path);
                Assert.NotEmpty(Habits.Popup!.Tree().OfType<vendorButton>());
                visits++;
            }
            // Without this a shop that is closed at each of the tried hours would pass with
            // nothing checked.
            Assert.True(visits > 0, $"{shop} is never open");
        }
    }

    [Fact]
    public void The_minimarket_has_work_for_who_owns_its_uniform()
    {
        Enter("inside_indomarket", 9);
        // The board must be hidden at first, which shows that the uniform brings the work.
        Assert.False(player.Scene.Find("/objects/papanLowongan")!.Active);

        // The uniform comes by post to a player who has worked as a shop assistant, once his debt is paid
        (GameData.JOB_EXPERIENCE_DATA[(int)jobType.PenjagaToko], GameData.INTELLIGENCE, GameData.COMMUNICATION_SKILL) = (1, 2, 2);
        // Week 10 is too early, and the first night of week 11 brings the parcel. The list of what
        // was read is not cleared between nights, so a count that is still 1 after the second
        // night means that no other parcel came.
        foreach (var (week, parcels) in ((int, int)[])[(10, 0), (11, 1), (11, 1)])
        {
            GameData.CURRENT_WEEK = week;
            he.Sleep();
            he.ReadOn();
            Assert.Equal(parcels, he.Read.Count(name => name == nameof(popupName.generalReward)));
        }
        // Entered anew, because the board was hidden when the scene was loaded before.
        Enter("inside_indomarket", 9);
        he.Work(jobType.KasirYomart, hours: 2);
        Assert.Equal(60, GameData.money);
    }

    [Fact]
    public void A_double_click_on_yes_buys_once_and_asks_about_nothing_else()
    {
        GameData.money = 100;
        he.Visit(popupName.buyIndomarket);
        he.Press(itemLibrary.GetItemName(ItemEnum.Roti));
        // The place is worked out once, before the first tap. The second tap then lands on the
        // same spot even though the first may have changed what is shown there, as with a real
        // double click.
        var yes = Habits.Popup!.Tree().Last(widget => widget.Name == "yes").ToCanvas(default);
        player.Tap(yes);
        player.Tap(yes);
        // One loaf costs 11, so 100 becomes 89; a second purchase would leave 78.
        Assert.Equal(89, GameData.money);
        Assert.Empty(Habits.Popup.Tree().OfType<BuyConfirmation>());
    }

    [Fact]
    public void A_shift_at_the_bank_is_paid()
    {
        (GameData.INTELLIGENCE, GameData.COMMUNICATION_SKILL, GameData.FINANCE_SKILL) = (3, 3, 1);
        // The costume is owned but not put on here; the last assertion finds it worn after the
        // work.
        GameData.OWNED_COSTUME[(int)costume.bankTeller] = 1;
        Enter("inside_bank", 9);
        he.Work(jobType.KasirBank, hours: 2);
        Assert.Equal((86, (int)costume.bankTeller), (GameData.money, GameData.CURRENT_COSTUME));
    }

    [Fact]
    public void A_house_has_a_bath_and_a_toilet_and_Bu_Noer_takes_its_bills()
    {
        (GameData.KOSAN, GameData.money, GameData.UtilitybillToBePaid, GameData.utilityBillIsPaid) = (3, 100, 75, false);
        NPCDataLibrary.getCharacter(NPCAlias.BuNoer)!.friendshipStatus = 1;
        Enter("inside_warung", 9);
        he.AskFor(popupName.payUtilityBills, "etalase");
        he.Press("yes");
        // The bill of 75 is taken from 100, which leaves 25, and is marked as paid.
        Assert.Equal((25, true), (GameData.money, GameData.utilityBillIsPaid));

        // Starts low so that the gain of both rooms can be seen: from 5 to 95, together 90.
        GameData.energy = 5;
        foreach (var room in (popupName[])[popupName.bathingPopup, popupName.peeingPopup])
        {
            he.Visit(room);
            he.Press("yes");
            he.ReadOn();
        }
        Assert.Equal(("inside_rumah", 95), (player.Scene.Name, GameData.energy));
    }

    [Fact]
    public void A_prayer_in_the_mosque_pays_at_work()
    {
        he.Visit(popupName.praying);
        he.Press("Fortune");
        he.Press("yes");
        he.Work(jobType.TukangAsongan, hours: 4);
        // Four hours at 7 make 28, and the prayer adds 6, so 34 in all.
        Assert.Equal(4 * 7 + 3 * 2, GameData.money);
    }

    [Fact]
    public void On_Sunday_the_bookshop_has_rent_for_the_towns_leader()
    {
        Array.Fill(GameData.BRANDON_ARRESTED_EVENT, 1);
        GameData.EVENT_COMPLETED[(int)cutsceneTitleEnum.BrandonArrested10] = 1;
        GameData.DAY = (int)dayEnum.Sunday;
        // Called directly once the events and the day are in place, so no night has to be played
        // before the rent is there to collect.
        gameBase.AddDayToRentalShop();
        Enter("inside_tokoBuku", 10);
        he.Use("kasir");
        he.Reach(popupName.generalNotice);
        Assert.Equal(160, GameData.money);
    }

    [Fact]
    public void A_closed_stall_names_its_hours()
    {
        Enter("area02", 9);
        he.Use("outdoorStoreKakiLima");
        player.Wait(0.3f);
        // The stall is not open at nine, so using it must bring up a dialogue. Its sentence is
        // compared with the one OpeningHours gives, so the hours may change without changing this
        // test.
        Assert.Equal(OpeningHours.WhyClosed("outdoorStoreKakiLima"), Assert.IsType<DialogueSystem>(Habits.Popup).currentSentence);
    }
}
