/*
 * Tests buying and trying on clothes in the costume popup. The constructor enters the shop scene
 * and gives it a player whose figure the tests keep, so that they can compare what he wears with
 * what GameData has stored.
 */
using CoreGame;
using Tirovan.Engine;

namespace Tirovan.Tests.Shops;

public sealed class ClothesTests : ShopTest
{
    private readonly PersonFigure figure = new("player");

    public ClothesTests()
    {
        GoTo(nameof(sceneName.inside_distro));
        var player = App.Scenes.Current!.Reach("/characters/player");
        player.Add(new MoveAndAnimateCharacter(player.Add(new Walker()), player.Add(figure)));
        // GetProperty finds playerObject only as long as it is a public property. As a field it
        // would give null here, and the constructor would fail.
        typeof(gameBase).GetProperty(nameof(gameBase.playerObject))!.SetValue(Stage, player);
    }

    [Fact]
    public void A_bought_shirt_is_worn()
    {
        GameData.money = 110;
        Open(popupName.costume);
        Assert.Equal(34, Stage.PopUpObject!.Tree().OfType<costumeVendorButton>().Count());
        Press("Buy", costume.Flannel);
        Tap("yes");
        Tap("close");

        Assert.Equal((0, 110, (int)costume.Flannel, 1),
            (GameData.money, GameData.expenditure, GameData.CURRENT_COSTUME, GameData.OWNED_COSTUME[(int)costume.Flannel]));
        Assert.Equal("player/Flannel", figure.Look);
    }

    [Fact]
    public void Clothes_are_tried_on_for_nothing_until_the_player_comes_back()
    {
        Open(popupName.costume);
        // Trying on changes the figure but neither the stored costume nor the money, so opening
        // and closing the popup again brings back the stored look.
        Press("Try", costume.BlackSuit);
        Assert.Equal(("player/BlackSuit", 0, 1000), (figure.Look, GameData.CURRENT_COSTUME, GameData.money));
        Open(popupName.costume);
        Tap("close");

        Assert.Equal("player", figure.Look);
    }

    private void Press(string what, costume clothes)
    {
        // Button names are made of the action and the translated costume name, such as "Buy" and
        // the name of the shirt.
        var name = TextLibrary.showText(CostumeLibrary.instance.ReferenceCostumeList[(int)clothes].CostumeName);
        Stage.PopUpObject!.Tree().OfType<PushButton>().First(button => button.Name == $"{what} {name}").Press();
        Host.Run(0.3f);
    }
}
