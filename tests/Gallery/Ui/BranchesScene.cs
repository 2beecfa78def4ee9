/*
 * Lets a user sail between four ports to try the branches of TreeNavigation. Build hands the
 * navigator functions to spawn and despawn views, pushes the home port as root and adds a strip
 * that lists the living views. Names tie the parts together: ViewOf turns a name into a
 * configuration, and the spawn function turns it into a PortPage or a LetterPopup. The buttons on
 * both kinds of view call the navigator again through Harbour.
 */
using Quellor.Art.Core;
using Quellor.Art.Icons;
using Quellor.Art.Ui;
using Quellor.Engine.Loop;
using Quellor.Engine.Ui;
using Quellor.Game.Fishing.Maps;
using Quellor.Game.MasterData;
using Quellor.Game.Navigation;
using Quellor.Game.Navigation.Branches;
using Quellor.Game.Ui.Controls;
using Quellor.Game.Ui.Frames;
using SkiaSharp;

namespace Quellor.Gallery.Ui;

/// <summary>A round trip with the tree navigator: each port keeps its letters open until one comes back.</summary>
public sealed class BranchesScene : GalleryScene
{
    public const string Home = "Amber Shallows";

    /// <summary>
    /// Each name marks a view as a page, titles it and must equal the ThumbnailIndex of a map, or
    /// the lookup in PortPage.Build fails. The order matters too: Next walks through it, and the
    /// last port is where a letter's "Sail on" leads.
    /// </summary>
    static readonly string[] Ports = [Home, "Petalfall Strait", "Northglow Fjord", "Turtlenap Lagoon"];

    public override void Build(UiObject root, GameLoop loop)
    {
        // The ports look up their maps in the master data, so it has to be loaded before the first
        // page is pushed.
        if (!TsvTableData.IsLoaded) TsvTableData.Load();
        var navigation = loop.Stage.Add(new TreeNavigation
        {
            SpawnAsync = (name, parent) =>
            {
                // This test must agree with the one in ViewOf, or a page would be configured as a
                // popup or the other way round.
                ViewController view = Ports.Contains(name) ? new PortPage(name) : new LetterPopup(name);
                parent.AddChild(view);
                return Task.FromResult(view);
            },
            Despawn = view => view.Destroy(),
        });
        navigation.PushRootAsync<PortPage>(ViewOf(Home)).Forget();
        navigation.UpperViewGroup.AddChild(new OpenViews(navigation));
    }

    /// <summary>
    /// Set once Build has created the navigator. The buttons read it when they are clicked, not
    /// when they are made.
    /// </summary>
    static TreeNavigation Harbour => TreeNavigation.Instance!;

    static Configuration ViewOf(string name) => new Configuration.Builder().SetName(name).SetLayer(Ports.Contains(name) ? ContentLayer.Page : ContentLayer.Popup).Build();

    sealed class PortPage : PageController
    {
        readonly string _port;

        public PortPage(string port)
        {
            (_port, Name) = (port, port);
            // Home is the root of the tree, so the back key is off there. The close button and the
            // Home button follow the same test.
            SetActiveBackKey(port != Home);
        }

        protected override IReadOnlyList<UiObject> Build()
        {
            var picture = Postcards.Of(Map.Manager.First(map => map.ThumbnailIndex == _port));
            var sheet = new PageSheet(this)
            {
                Title = _port, Icon = MenuIcons.Globe,
                Content =
                [
                    new Picture((canvas, area) => MapCard.Window(canvas, area, picture)) { Area = new(0, 0, 1240, 698) },
                    new Column
                    {
                        Area = new(1290, 0, 1872, 698), Spacing = 20, Stretches = true,
                        Children =
                        [
                            .. Ports.Where(port => port != _port).Select(port => Button($"Sail to {port}", ButtonKind.Main, () => Harbour.PushBranchAsync<PortPage>(ViewOf(port)).Forget())),
                            Button("Open a letter", ButtonKind.Calm, OpenLetter),
                            Button("Sail on, forget this port", ButtonKind.Quiet, () => Harbour.PushBranchAsync<PortPage>(ViewOf(Next), pop: true).Forget()),
                            Button("Forget all ports but home", ButtonKind.Quiet, () => Harbour.ChangeBranch<PortPage>(ViewOf(Next)).Forget()),
                            Button("Home", ButtonKind.Buy, () => Harbour.GoBackRoot<PortPage>().Forget(), isUsable: _port != Home),
                        ],
                    },
                ],
            };
            sheet.CloseButton.Active = _port != Home;
            return [sheet];
        }

        /// <summary>
        /// The remainder closes the circle: from the last port, index 3, (3 + 1) % 4 gives 0, which
        /// is home.
        /// </summary>
        string Next => Ports[(Array.IndexOf(Ports, _port) + 1) % Ports.Length];

        static PaperButton Button(string text, ButtonKind kind, Action click, bool isUsable = true) => new() { SizeDelta = new(0, 82), Text = text, Kind = kind, Interactable = isUsable, Click = click };
    }

    /// <summary>
    /// The length of the top view's name makes the new name. Over "Amber Shallows", with 14
    /// characters, comes "Letter 14", over that "Letter 9" and then "Letter 8", after which the
    /// name repeats.
    /// </summary>
    static void OpenLetter() => Harbour.PushLeafAsync<LetterPopup>(ViewOf($"Letter {Harbour.GetTopMostViewName().Length}")).Forget();

    sealed class LetterPopup : PopupController
    {
        public LetterPopup(string name) => Name = name;

        protected override IReadOnlyList<UiObject> Build() =>
        [
            new PopupSheet(this)
            {
                Title = Name, Icon = MenuIcons.Mail,
                Content = [new Label("Sail away with this letter open: it will lie here when you come back.") { Anchor = Anchor.Fill, Size = 26, Wraps = true, Align = Alignment.MiddleCenter }],
                Answers = [new PaperButton { Text = "One more", Kind = ButtonKind.Calm, Click = OpenLetter }, new PaperButton { Text = "Sail on", Click = () => Harbour.PushBranchAsync<PortPage>(ViewOf(Ports[^1])).Forget() }],
            },
        ];
    }

    /// <summary>All views that live, the hidden ones pale.</summary>
    sealed class OpenViews : Painted
    {
        readonly TreeNavigation _navigation;
        readonly List<ViewController> _views = [];
        string _shown = "";

        public OpenViews(TreeNavigation navigation)
        {
            _navigation = navigation;
            (Anchor, SizeDelta, AnchoredPosition) = (Anchor.BottomStrip, new(-48, 150), new(0, 30));
        }

        protected override void OnUpdate()
        {
            // The list is used again on each update, and Paint reads what was gathered here.
            _views.Clear();
            _navigation.GetAllInChildren(_views, includeInactive: true);
            // Name and visibility of all views make one text, such as "Amber ShallowsFalse|Letter
            // 14True". Comparing it with the last one limits the repainting to real changes.
            var shown = string.Join('|', _views.Select(view => $"{view.Name}{view.Showed}"));
            if (shown == _shown) return;
            _shown = shown;
            Refresh();
        }

        protected override void Paint(SKCanvas canvas, SKRect area)
        {
            Tray.Draw(canvas, area);
            var x = area.Left + 30;
            foreach (var view in _views)
            {
                var wide = Lettering.Measure(view.Name, 26, Weight.Heavy) + 48;
                // The first card that would pass the right edge ends the row, so the views after
                // it are not drawn, even if a narrower one would fit.
                if (x + wide > area.Right) break;
                var card = SKRect.Create(x, area.MidY - 34, wide, 68);
                Panel.Card(canvas, card, view.Showed ? Theme.Honey : null);
                Words.Draw(canvas, view.Name, card, 26, view.Showed ? Theme.Ink : Theme.InkSoft, Weight.Heavy, SKTextAlign.Center);
                x += wide + 18;
            }
        }
    }
}
