using R3;

namespace Quellor.Game.Ui.Cells;
