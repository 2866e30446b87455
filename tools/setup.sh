# What ./play and ./test share: install what this machine lacks, or say what it is, and build.

need_dotnet() {
  dotnet --list-sdks 2> /dev/null | grep -q '^10\.' && return
  echo 'The .NET 10 SDK is missing: https://dotnet.microsoft.com/download/dotnet/10.0' >&2
  exit 1
}

# need PACKAGE CHECK...: the Debian package is missing when the check fails.
missing=()
need() {
  local package=$1; shift
  "$@" > /dev/null 2>&1 || missing+=("$package")
}

has_library() { ldconfig -p | grep -F "$1"; }
has_chinese_font() { [ -n "$(fc-list :lang=zh-cn)" ]; }

need_window() {
  [ "$(uname)" = Linux ] || return 0
  PATH=$PATH:/usr/sbin:/sbin
  need libgl1 has_library libGL.so.1
  need libegl1 has_library libEGL.so.1
  need libfontconfig1 has_library libfontconfig.so.1
  need libxcursor1 has_library libXcursor.so.1
  need libxi6 has_library libXi.so.6
  need libxrandr2 has_library libXrandr.so.2
  need fontconfig command -v fc-list
  need fonts-noto-cjk has_chinese_font
}

install_missing() {
  [ ${#missing[@]} -gt 0 ] || return 0
  local as_root=env
  [ "$(id -u)" = 0 ] || as_root=sudo
  if command -v apt-get > /dev/null && command -v $as_root > /dev/null; then
    echo "Installing ${missing[*]}"
    $as_root apt-get update -qq &&
      $as_root DEBIAN_FRONTEND=noninteractive apt-get install -qq -y --no-install-recommends "${missing[@]}" > /dev/null &&
      return
  fi
  echo "Please install these first (Debian's names): ${missing[*]}" >&2
  exit 1
}

quietly() {
  local said
  said=$("$@" -nologo -v quiet) || { echo "$said" | grep -E 'error|warning' | sort -u >&2; exit 1; }
}
