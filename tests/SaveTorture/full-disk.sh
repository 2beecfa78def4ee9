#!/bin/bash
# Saves on a disk that is too small, ends the game there, makes room, and checks that the last save that was kept
# comes back whole. Needs the right to mount a small disk for itself alone, which most Linux systems give to anybody.
set -u
cd "$(dirname "$0")" || exit 1
[ -n "${MOUNTED:-}" ] || exec env MOUNTED=1 unshare --user --map-root-user --mount "./$(basename "$0")"
dotnet build -v q --nologo -clp:ErrorsOnly || exit 1
program=bin/Debug/net10.0/Quellor.SaveTorture
work=$(mktemp -d)
trap 'umount "$work/disk"; rm -rf "$work"' EXIT
mkdir "$work/disk"
mount -t tmpfs -o size=400k none "$work/disk" || exit 1

run() {
    timeout -s KILL 5 "$program" "$work/disk/saves" "$1" >"$work/kept" 2>"$work/errors"
    grep BROKEN "$work/errors" && exit 1
    tail -1 "$work/kept"
}

kept=$(run 0)
failed=$(grep -c "not saved" "$work/errors")
[ "$failed" -gt 0 ] || { echo "The disk never was full"; exit 1; }
mount -o remount,size=20m "$work/disk"
again=$(run "${kept:-0}") || { echo "$again"; exit 1; }
[ "${again:-0}" -gt "${kept:-0}" ] || { echo "Nothing could be saved after there was room"; exit 1; }
echo "$failed failed passes survived; ${kept:-0} saves kept on the full disk, $again after there was room"
