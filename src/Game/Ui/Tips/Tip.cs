using Quellor.Art.Icons;

namespace Quellor.Game.Ui.Tips;

/// <summary>What a thing on the screen tells about itself. *Stars* mark what stands out.</summary>
public sealed record Tip(string Title, string Text, Icon? Icon = null)
{
    public static Tip Of<T>(T thing, string text) where T : IGetName, IGetSprite => new(thing.GetName, text, thing.GetSprite);
}
