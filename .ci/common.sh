# Shared by ./play and ./test. What a bare Debian lacks is installed, and named; elsewhere it is only named.

has_library() { [[ $libraries == *"$1"* ]]; }

# usage: needs [virtual-display]
needs() {
    if ! command -v dotnet >/dev/null; then
        echo "The .NET SDK 10 or later is needed: install it, then try again." >&2
        exit 1
    fi
    [ "$(uname)" = Linux ] || return 0

    local missing=() libraries
    libraries=$(PATH=$PATH:/sbin ldconfig -p 2>/dev/null || true)
    has_library libGL.so.1 || missing+=(libgl1)
    has_library libfontconfig.so.1 || missing+=(libfontconfig1)
    has_chinese_font || missing+=(fonts-noto-cjk)
    [ -e /etc/ssl/certs/ca-certificates.crt ] || [ -e /etc/pki ] || missing+=(ca-certificates)
    if [ "${1:-}" = virtual-display ]; then
        command -v Xvfb >/dev/null || missing+=(xvfb)
    fi
    has_library libicuuc || export DOTNET_SYSTEM_GLOBALIZATION_INVARIANT=1
    [ ${#missing[@]} -eq 0 ] || install "${missing[@]}"
}

has_chinese_font() {
    if command -v fc-list >/dev/null; then [ -n "$(fc-list :lang=zh-cn family)" ]
    else [ -n "$(find /usr/share/fonts /usr/local/share/fonts ~/.fonts ~/.local/share/fonts -iname '*cjk*' -print -quit 2>/dev/null)" ]
    fi
}

# usage: build PROJECT    Prints only what went wrong.
build() {
    local said
    said=$(dotnet build "$1" -c Release --nologo -v quiet 2>&1) && return
    echo "$said" >&2
    exit 1
}

install() {
    local root=()
    if [ "$(id -u)" != 0 ]; then root=(sudo); fi
    if ! command -v apt-get >/dev/null || { [ "$(id -u)" != 0 ] && ! command -v sudo >/dev/null; }; then
        echo "Missing on this system: $* (these are Debian's names). Install them, then try again." >&2
        exit 1
    fi
    echo "Installing what this system lacks: $*"
    # In English, as its message is looked for below.
    local log apt=("${root[@]}" env LC_ALL=C DEBIAN_FRONTEND=noninteractive apt-get)
    log=$(mktemp)
    until { "${apt[@]}" update && "${apt[@]}" install -y --no-install-recommends "$@"; } >"$log" 2>&1; do
        # A new system updates itself after its first start.
        if grep -q 'Could not get lock' "$log" && [ $SECONDS -lt 300 ]; then
            sleep 2
            continue
        fi
        tail -n 20 "$log" >&2
        echo "Could not install: $*" >&2
        exit 1
    done
    rm -f "$log"
}

# usage: on_virtual_display COMMAND...    Runs it on a display that nobody sees.
on_virtual_display() {
    local number server run code=0
    number=$(mktemp)
    # In a session of its own: Ctrl+C is for the game, which saves before it ends and needs its display until then.
    # Without -noreset it restarts whenever its last window closes, and a window that opens just then fails.
    setsid Xvfb -displayfd 3 -screen 0 1080x1920x24 -nolisten tcp -noreset 3>"$number" 2>/dev/null &
    server=$!
    while [ ! -s "$number" ] && kill -0 $server; do sleep .05; done
    DISPLAY=:$(cat "$number") "$@" &
    run=$!
    trap "kill $run 2>/dev/null" INT TERM
    while kill -0 $run 2>/dev/null; do code=0; wait $run || code=$?; done
    trap - INT TERM
    kill $server && wait $server || true
    rm -f "$number"
    return $code
}
