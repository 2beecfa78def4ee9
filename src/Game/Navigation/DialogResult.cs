/*
 * Names the answers a caller gets after awaiting a system dialog.
 */
namespace Quellor.Game.Navigation;

public enum DialogResult { Close = 0, Ok = 1, Cancel = 2, Other1 = 3 }
