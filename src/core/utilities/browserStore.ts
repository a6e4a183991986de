/** What the browser keeps, until the tab is closed or for good. Browsers that keep nothing throw instead. */
export function browserStore(name: 'localStorage' | 'sessionStorage'): Storage | undefined {
  try {
    return globalThis[name];
  } catch {
    return undefined;
  }
}

/** For good, unless the browser has no room left: the app goes on without it. */
export function keepInBrowser(key: string, text: string): void {
  try {
    browserStore('localStorage')?.setItem(key, text);
  } catch (error) {
    console.warn(`The browser has no room for ${key}`, error);
  }
}
