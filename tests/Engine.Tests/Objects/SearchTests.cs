/*
 * Searches a small fixed tree by name, parent, beginning and component, ignoring case; three
 * objects share the name Lamp, so the result shows which one the search meets first.
 */
using Quellor.Engine.Objects;

namespace Quellor.Engine.Tests.Objects;

public class SearchTests
{
    /// <summary>
    /// Must stand above Ship: static fields are set in textual order, and Ship takes these two as
    /// children.
    /// </summary>
    static readonly SceneObject BowLamp = new("Lamp"), SternLamp = new("lamp") { Components = [new TransformFollower()] };

    static readonly SceneObject Ship = new("Ship")
    {
        Children = [new("Bow") { Children = [BowLamp] }, new("Lamp"), new("Stern") { Children = [SternLamp] }],
    };

    [Fact]
    public void Names_are_found_depth_first()
    {
        Assert.Same(BowLamp, Ship.Search("LAMP"));
        Assert.Same(SternLamp, Ship.SearchWithParentName("lamp", "stern"));
        Assert.Null(Ship.SearchWithParentName("lamp", "mast"));
        Assert.Same(SternLamp, Ship.SmartSearch<TransformFollower>("la", "mp")?.Owner);
        Assert.Same(Ship, Ship.SmartSearch<SceneObject>());
        Assert.Equal(["Ship", "Stern"], Ship.SearchAllStartsWith("S").Select(found => found.Name));
    }
}
