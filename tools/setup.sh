# Shared by the two commands: makes sure that a machine has what building and running need.

need_dotnet() {
    command -v dotnet >/dev/null 2>&1 || { echo "Quellor needs the .NET 10 SDK: install it and try again." >&2; exit 1; }
    export DOTNET_CLI_TELEMETRY_OPTOUT=1 DOTNET_NOLOGO=1
}

# System libraries that the window, its drawing and its letters load on Linux.
need_libraries() {
    [ "$(uname -s)" = Linux ] || return 0
    local packages=()
    local known
    known=$(known_libraries)
    while read -r library package; do
        grep -q "$library" <<<"$known" || packages+=("$package")
    done <<'LIST'
libGL.so.1 libgl1
libEGL.so.1 libegl1
libX11.so.6 libx11-6
libXext.so.6 libxext6
libXcursor.so.1 libxcursor1
libXi.so.6 libxi6
libXrandr.so.2 libxrandr2
libasound.so.2 libasound2
LIST
    install_packages "${packages[@]}"
}

# What the tests need to play the game in a window where nobody sits.
need_screen() {
    [ "$(uname -s)" = Linux ] || return 0
    local packages=()
    command -v Xvfb >/dev/null 2>&1 || packages+=(xvfb)
    grep -q libXtst.so.6 <<<"$(known_libraries)" || packages+=(libxtst6)
    install_packages "${packages[@]}"
}

# Windows unpacks nothing else without being asked.
need_zip() {
    command -v zip >/dev/null 2>&1 || install_packages zip
}

known_libraries() {
    ldconfig -p 2>/dev/null || /sbin/ldconfig -p 2>/dev/null || true
}

install_packages() {
    [ $# -eq 0 ] && return 0
    if command -v apt-get >/dev/null 2>&1 && [ "$(id -u)" = 0 ]; then
        { apt-get update && apt-get install -y --no-install-recommends "$@"; } >/dev/null 2>&1 && return 0
    fi
    # The game can still draw without some of these: say it and go on.
    echo "Missing system libraries; install: $*" >&2
}
