using Quellor.Engine.Objects;

namespace Quellor.Engine.Tests.Objects;

public class SearchTests
{
    static readonly SceneObject Ship = new("Ship")
    {
        Children =
        [
            new("Bow") { Children = [new("Lamp") { Tag = "bow" }] },
            new("Lamp") { Tag = "deck" },
            new("Stern") { Children = [new("lamp") { Tag = "stern", Components = [new TransformFollower()] }] },
        ],
    };

    [Fact]
    public void Names_are_found_depth_first()
    {
        Assert.Equal("bow", Ship.Search("LAMP")?.Tag);
        Assert.Equal("stern", Ship.SearchWithParentName("lamp", "stern")?.Tag);
        Assert.Null(Ship.SearchWithParentName("lamp", "mast"));
        Assert.Equal("stern", Ship.SmartSearch<TransformFollower>("la", "mp")?.Owner.Tag);
        Assert.Same(Ship, Ship.SmartSearch<SceneObject>());
        Assert.Equal(["Ship", "Stern"], Ship.SearchAllStartsWith("S").Select(found => found.Name));
    }
}
