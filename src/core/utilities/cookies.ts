const DAY = 24 * 60 * 60 * 1000;

/** The page's own ones: on iOS a package has no cookies. */
const written = new Map<string, string>();

/** Each value is decoded by itself, so that a stray "%" in one cookie doesn't hide the others. */
export function getCookie(name: string): string {
  const start = `${name}=`;
  const cookie = document.cookie
    .split(';')
    .map((piece) => piece.trimStart())
    .find((piece) => piece.startsWith(start));
  const value = cookie?.slice(start.length) ?? written.get(name) ?? '';
  try {
    return decodeURIComponent(value);
  } catch {
    return value;
  }
}

/** The end that the page's host has in common with the portal's: "example.com". */
let sharedDomain = '';

/** From now on the portal gets the page's cookies too, if it lives on another host of the same site. */
export function shareCookiesWith(address: string): void {
  const { hostname } = new URL(address, location.href);
  const labels = hostname.split('.');
  const ends = labels.map((_label, first) => labels.slice(first).join('.'));
  const isOwn = hostname === location.hostname;
  sharedDomain = (!isOwn && ends.find((end) => `.${location.hostname}`.endsWith(`.${end}`))) || '';
}

/** The value is written as given. */
export function setCookie(name: string, value: string, days = 365): void {
  written.set(name, value);
  const cookie = `${name}=${value};expires=${new Date(Date.now() + days * DAY).toUTCString()};path=/`;
  document.cookie = cookie;
  // Browsers refuse it for a domain with more than one site, such as "com".
  if (sharedDomain) document.cookie = `${cookie};domain=${sharedDomain}`;
}
