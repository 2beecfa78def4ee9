/*
 * Command line entry: "generate" writes the content files from the definitions, "validate" checks
 * them. The exit code is 0 on success, 1 for faults and 2 for an unknown command, so that a script
 * can act on it.
 */
using ContentTool;
using ContentTool.Checks;
using Quellor.Engine;

Log.Sink = (_, _) => { }; // the tables' own chatter

var command = args is [var first, ..] ? first : "";
var folder = args is [_, var named, ..] ? named : FindContent();

switch (command)
{
    case "generate":
        // ToArray builds all texts before the first file is written, so a definition that throws
        // leaves the files as they were.
        var files = ContentBook.Write().Files().ToArray();
        foreach (var (path, text) in files) File.WriteAllText(Path.Combine(folder, path), text);
        Console.WriteLine($"{files.Length} files written.");
        return 0;

    case "validate":
        var faults = Validator.Check(folder);
        foreach (var fault in faults) Console.Error.WriteLine(fault);
        Console.WriteLine(faults.Count == 0 ? "Content is sound." : $"{faults.Count} faults in the content.");
        return faults.Count == 0 ? 0 : 1;

    default:
        Console.Error.WriteLine("""
            ContentTool generate [content folder]   write the tables and their texts from the definitions in Tables/
            ContentTool validate [content folder]   check tables and texts; ends with 1 on any fault
            """);
        return 2;
}

// Climbs from the working directory to the root and takes the nearest "content" that holds
// "tables"; another folder that merely has the name is passed over.
static string FindContent()
{
    for (var at = new DirectoryInfo(Environment.CurrentDirectory); at != null; at = at.Parent)
    {
        var content = Path.Combine(at.FullName, "content");
        if (Directory.Exists(Path.Combine(content, "tables"))) return content;
    }
    throw new DirectoryNotFoundException("No content folder here or above; name it as the second argument.");
}
