const DAY = 24 * 60 * 60 * 1000;

/** Each value is decoded by itself, so that a stray "%" in one cookie doesn't hide the others. */
export function getCookie(name: string): string {
  const start = `${name}=`;
  const cookie = document.cookie
    .split(';')
    .map((piece) => piece.trimStart())
    .find((piece) => piece.startsWith(start));
  const value = cookie?.slice(start.length) ?? '';
  try {
    return decodeURIComponent(value);
  } catch {
    return value;
  }
}

/** The value is written as given. */
export function setCookie(name: string, value: string, days = 365): void {
  document.cookie = `${name}=${value};expires=${new Date(Date.now() + days * DAY).toUTCString()};path=/`;
}
