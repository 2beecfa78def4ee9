namespace Quellor.Engine.Input;

/// <summary>What was copied last. Without a window it is kept here.</summary>
public class Clipboard
{
    public virtual string Text { get; set; } = "";
}
