namespace Quellor.Game.Ui.Controls.Text;

/// <summary>
/// Keeps the last few thousand texts as they were set, for all labels together: a list that is scrolled back and forth, or a screen
/// that is opened again, doesn't set its words anew.
/// </summary>
static class TextShelf
{
    const int Kept = 4000;

    readonly record struct Key(string Text, bool HasTags, TextFrame Frame);

    static readonly Dictionary<Key, LinkedListNode<(Key Key, TextLayout Layout)>> Places = [];
    static readonly LinkedList<(Key Key, TextLayout Layout)> Order = [];

    /// <summary>Give it back with <see cref="Return"/>.</summary>
    public static TextLayout Take(string text, bool hasTags, TextFrame frame)
    {
        var key = new Key(text, hasTags, frame);
        if (Places.TryGetValue(key, out var place))
        {
            Order.Remove(place);
            Order.AddFirst(place);
        }
        else
        {
            Places[key] = place = Order.AddFirst((key, new TextLayout(new RichText(text, hasTags), frame) { Users = 1 }));
            if (Order.Count > Kept) Drop(Order.Last!);
        }
        place.Value.Layout.Users++;
        return place.Value.Layout;
    }

    public static void Return(TextLayout? layout)
    {
        if (layout is not null && --layout.Users == 0) layout.Dispose();
    }

    static void Drop(LinkedListNode<(Key Key, TextLayout Layout)> place)
    {
        Order.Remove(place);
        Places.Remove(place.Value.Key);
        Return(place.Value.Layout);
    }
}
