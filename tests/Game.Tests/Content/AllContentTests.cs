using CoreGame;
using Tirovan.Engine;

namespace Tirovan.Tests;

public class AllContentTests : ContentTest
{
    [Fact]
    public void Everything_that_content_names_is_there()
    {
        foreach (var item in itemLibrary.instance.ReferenceItemList.Where(item => item.type != itemTypeEnum.unused)) Picture(item.icon);
        foreach (var tool in ResourceLibrary.instance.ListResourceAbility) Picture(tool.iconSprite);
        foreach (var vehicle in vehicleLibrary.VehicleList) Picture(vehicle.vehicleIcon);
        Fail(missing);
        Assert.Equal([], ContentLibraries.Failed);
        Fail(ContentProblems.All.Where(problem => !problem.StartsWith("test.json", StringComparison.Ordinal)));
    }

    private static void Fail(IEnumerable<string> problems)
    {
        if (string.Join('\n', problems) is { Length: > 0 } all) Assert.Fail(all);
    }

    private readonly List<string> missing = [];

    private void Picture(string file)
    {
        if (!Assets.Exists(file)) missing.Add(file);
    }
}
