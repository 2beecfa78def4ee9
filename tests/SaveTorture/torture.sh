#!/bin/bash
# Kills the game's saving at random moments, 200 times or as often as the first argument says, and checks each time
# that the save comes back whole and that nothing reported as kept is lost.
set -u
cd "$(dirname "$0")" || exit 1
rounds=${1:-200}
dotnet build -v q --nologo || exit 1
program=bin/Debug/net10.0/Quellor.SaveTorture
work=$(mktemp -d)
trap 'rm -rf "$work"' EXIT
kept=0

for ((round = 1; round <= rounds; round++)); do
    : >"$work/kept"
    "$program" "$work/saves" "$kept" >"$work/kept" 2>"$work/errors" &
    player=$!
    # The first line comes once the old save has been checked and a new one is kept.
    until [ -s "$work/kept" ] || ! kill -0 "$player" 2>/dev/null; do sleep 0.01; done
    sleep "0.0$((RANDOM % 90 + 10))"
    if ! kill -9 "$player" 2>/dev/null; then
        cat "$work/errors"
        echo "Round $round of $rounds failed; kept before it: $kept"
        exit 1
    fi
    wait "$player" 2>/dev/null
    last=$(grep -E '^[0-9]+$' "$work/kept" | tail -1)
    kept=${last:-$kept}
done

echo "$rounds kills survived, $kept saves kept"
