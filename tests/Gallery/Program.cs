using System.Globalization;
using Quellor.Engine.Loop;
using Quellor.Engine.Window;
using Quellor.Gallery;
using Quellor.Gallery.Fishing;
using Quellor.Gallery.Tutorial;

// gallery [NAME]               opens the browser, on a scene if one is named
// gallery --shoot DIR [NAME…]  writes scenes as pictures, 1920x1080 or SHOOT_SIZE=1280x720; no display needed;
//                              SHOOT_LANGUAGE=zh for Chinese, SHOOT_AT=SECONDS for another moment,
//                              SHOOT_POINTER=X,Y to see the tip of what lies there
// gallery --strip FILE NAME [FROM [STEP]]  twelve frames of one scene side by side, to judge movement
// gallery --time NAME [SECONDS]             how long its frames take in a window of 1280x720, and what they leave behind
// gallery --postcards DIR                   paints the pictures of seas that the game brings in content/pictures
// gallery --icon PICTURES PROGRAM           paints the game's icon: content/pictures and src/Desktop
// gallery --films DIR                       paints the films that the game brings in content/videos
// gallery --play NAME [PRESSES [NUMBER]]   a child plays with a scene; what goes wrong is told, with a picture of the end
// gallery --lessons DIR [LANGUAGE [FROM]]  the cat gives its lessons in the real game: a picture of all that it says and points at
// gallery --catches DIR [WORD]              catches in the real game, twenty pictures a second: fish, rare, level, boss
switch (args)
{
    case ["--list"]:
        foreach (var name in SceneShelf.Names) Console.WriteLine(name);
        return;
    case ["--shoot", var folder, .. var words]:
        var size = Camera.Size;
        foreach (var name in SceneShelf.Names.Where(n => words.Length == 0 || words.Any(w => n.Contains(w, StringComparison.OrdinalIgnoreCase))))
            Camera.Shoot(name, folder, size.Width, size.Height);
        return;
    case ["--lessons", var folder, .. var choice]:
        new LessonWalk(folder, choice.ElementAtOrDefault(0) ?? "en").Go(int.Parse(choice.ElementAtOrDefault(1) ?? "1", CultureInfo.InvariantCulture));
        return;
    case ["--strip", var file, var word, .. var times]:
        var seconds = times.Select(t => double.Parse(t, CultureInfo.InvariantCulture)).ToArray();
        Camera.Strip(SceneShelf.Named(word).First(), file, seconds.ElementAtOrDefault(0), seconds.Length > 1 ? seconds[1] : 0.1);
        return;
    case ["--catches", var folder, .. var choice]:
        using (var film = new CatchFilm(folder)) film.Shoot(choice.ElementAtOrDefault(0) ?? "");
        return;
    case ["--postcards", var folder]:
        Camera.Postcards(folder);
        return;
    case ["--icon", var pictures, var program]:
        ProgramIcon.Keep(pictures, program);
        return;
    case ["--films", var folder]:
        Camera.Films(folder);
        return;
    case ["--time", var word, .. var length]:
        FrameTimes.Measure(SceneShelf.Named(word).First(), length.Length > 0 ? double.Parse(length[0], CultureInfo.InvariantCulture) : 15);
        return;
    case ["--play", var word, .. var numbers]:
        var counts = numbers.Select(n => int.Parse(n, CultureInfo.InvariantCulture)).ToArray();
        Camera.Play(SceneShelf.Named(word).First(), counts.Length > 0 ? counts[0] : 300, counts.ElementAtOrDefault(1));
        return;
}

using var loop = new GameLoop();
using var window = new GameWindow(loop, "Quellor gallery");
new SceneBrowser(loop, window.SetSize).Open(args.Length > 0 ? args[0] : SceneBrowser.LastScene);
window.Run();
