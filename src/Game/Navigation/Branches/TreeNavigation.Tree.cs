namespace Quellor.Game.Navigation.Branches;

public sealed partial class TreeNavigation
{
    /// <summary>A page with all that was opened over it.</summary>
    public sealed class Branch(string name) : Stack<ViewDescription>
    {
        public string Name { get; } = name;
        public ViewDescription Page => this.Last();
    }

    /// <summary>The branches by name, and the order in which they were visited.</summary>
    public sealed class Tree : Dictionary<string, Branch>
    {
        /// <summary>The branch of the scene's first page.</summary>
        public Branch? Root { get; set; }
        /// <summary>The one on screen.</summary>
        public Branch? TopBranch { get; set; }
        /// <summary>The one on screen lies on top.</summary>
        public Stack<string> BranchHistory { get; } = new();

        /// <summary>Made when there is none.</summary>
        public Branch GetBranch(string name) => TryGetValue(name, out var branch) ? branch : this[name] = new Branch(name);

        /// <summary>All but the root.</summary>
        public List<Branch> GetBranches() => [.. Values.Where(branch => branch != Root)];

        public void ClearBranch()
        {
            Clear();
            if (Root is { } root) Add(root.Name, root);
        }

        public void Deinit()
        {
            Clear();
            BranchHistory.Clear();
            (Root, TopBranch) = (null, null);
        }

        public bool IsEmptyOpenedView() => TopBranch is not { Count: > 0 };

        public string GetTopViewName() => TopBranch is { Count: > 0 } branch ? branch.Peek().Name : "None";

        /// <summary>The other names keep their order.</summary>
        public void TryRemoveBranchHistory(string name)
        {
            var names = BranchHistory.ToList();
            if (!names.Remove(name)) return;
            BranchHistory.Clear();
            for (var i = names.Count - 1; i >= 0; i--) BranchHistory.Push(names[i]);
        }

        /// <summary>Takes the top view off. With its last view a branch ends, and the one visited before it is on top again.</summary>
        public (ViewDescription Popped, ViewDescription? Top) PopFromTopBranch()
        {
            var popped = TopBranch!.Pop();
            if (TopBranch.Count == 0) GoToLastBranch();
            return (popped, TopBranch?.Peek());
        }

        /// <summary>Ends the branch on screen, whatever it still holds.</summary>
        public void GoToLastBranch()
        {
            var ended = TopBranch!;
            Remove(ended.Name);
            TryRemoveBranchHistory(ended.Name);
            // The root's page outlives its place in the history; home is better than an empty screen.
            if (BranchHistory.Count == 0 && ended != Root && Root is { Count: > 0 } root) BranchHistory.Push(root.Name);
            TopBranch = BranchHistory.TryPeek(out var last) ? this[last] : null;
            if (ended == Root) Root = TopBranch;
        }
    }
}
