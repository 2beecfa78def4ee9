/*
 * Plays short scripts of keys into a TextEditor and compares its text, with the caret drawn in as
 * a bar. Each letter becomes a KeyPress or typed text, and the clipboard lasts for one case, so a
 * script can copy and paste.
 */
using Quellor.Engine.Input;

namespace Quellor.Engine.Tests.Ui;

public class TextEditorTests
{
    readonly Clipboard _clipboard = new();

    /// <summary>Keys as one letter each, C for control and S for shift before it.</summary>
    [Theory]
    [InlineData("hello world", "<<|", "hello wor|ld")]
    [InlineData("hello world", "C<|", "hello |world")]
    [InlineData("hello world", "CB", "hello |")]
    [InlineData("hello world", "HD", "|ello world")]
    [InlineData("hello world", "HCD", "|world")]
    [InlineData("hello world", "SHX", "X|")]
    [InlineData("hello world", "CaCxCvCv", "hello worldhello world|")]
    [InlineData("hello world", "CaCcEB Cv", "hello worl hello world|")]
    [InlineData("a🐟b", "<B", "a|b")]
    [InlineData("a🐟b", "<<D", "a|b")]
    [InlineData("", "BD<>SHE", "|")]
    public void Keys_do_what_they_do_everywhere(string text, string keys, string result)
    {
        // Set leaves the caret at the end, which is where the scripts start.
        var editor = new TextEditor();
        editor.Set(text);
        var (control, shift) = (false, false);
        foreach (var key in keys)
        {
            // Holds for the next key alone, so a script repeats the C before each shortcut.
            if (key is 'C' or 'S')
            {
                (control, shift) = (key == 'C' || control, key == 'S' || shift);
                continue;
            }
            var named = key switch
            {
                '<' => Key.Left,
                '>' => Key.Right,
                'B' => Key.Backspace,
                'D' => Key.Delete,
                'H' => Key.Home,
                'E' => Key.End,
                'a' => Key.A,
                'c' => Key.C,
                'x' => Key.X,
                'v' => Key.V,
                _ => Key.None,
            };
            // What has no Key is typed, such as a space or the capital X; the bar is a mark for
            // the reader and is skipped.
            if (named != Key.None) editor.Press(new KeyPress(named, control, shift), _clipboard);
            else if (key != '|') editor.Insert($"{key}");
            (control, shift) = (false, false);
        }
        Assert.Equal(result, editor.Text.Insert(editor.Caret, "|"));
    }

    [Fact]
    public void What_is_too_long_is_cut_between_signs()
    {
        var editor = new TextEditor { MaxLength = 6 };
        editor.Set("abcd");
        // The fish is two chars but one sign: the limit of 6 lets it in whole and drops the f.
        editor.Insert("e🐟f");
        Assert.Equal("abcde🐟", editor.Text);
        editor.SelectAll();
        editor.Insert("one\ntwo\tthree");
        // The insert replaces the selection, line break and tab become spaces, and the sixth sign
        // is the w.
        Assert.Equal("one tw", editor.Text);
    }
}
