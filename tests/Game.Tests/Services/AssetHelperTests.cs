/*
 * Checks how long a drawing stays loaded, by comparing whether a later load gives the same object
 * or a new one. A scene change and an explicit release both end that time.
 */
using CoreGame;
using Tirovan.Engine;

namespace Tirovan.Tests;

public sealed class AssetHelperTests : GameTest
{
    private const string Moon = "art/menu/moon.svg", Cloud = "art/menu/cloud-1.svg";

    [Fact]
    public void A_drawing_is_read_once_and_goes_with_its_scene_unless_it_is_for_all()
    {
        AssetHelper.initialize();
        var moon = Finish(AssetHelper.LoadSpriteReference(Moon, isAllScene: true));
        Assert.Same(moon, Finish(AssetHelper.LoadSpriteReference(Moon)));
        var cloud = Finish(AssetHelper.LoadSpriteReference(Cloud));
        AssetHelper.onlineCGImageSpriteDict["wedding"] = cloud;

        App.Scenes.Load("elsewhere");
        // Lets the scene change happen before the checks.
        Host.Run(0.1f);
        Assert.Same(moon, Picture.Load(Moon));
        Assert.NotSame(cloud, Picture.Load(Cloud));
        Assert.Empty(AssetHelper.onlineCGImageSpriteDict);
    }

    [Fact]
    public void What_is_released_while_it_is_read_stays_gone()
    {
        var reading = AssetHelper.LoadSpriteReference(Moon, isAllScene: true);
        // The reading is not awaited yet, so the release overtakes it; the unknown path must do no
        // harm.
        AssetHelper.ReleaseAssetSprite(Moon, "art/never-asked-for.svg");
        var moon = Finish(reading);
        Host.Frame();
        Assert.NotSame(moon, Picture.Load(Moon));
    }
}
