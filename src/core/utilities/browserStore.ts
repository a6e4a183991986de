/** What the browser keeps, until the tab is closed or for good. Browsers that keep nothing throw instead. */
export function browserStore(name: 'localStorage' | 'sessionStorage'): Storage | undefined {
  try {
    return globalThis[name];
  } catch {
    return undefined;
  }
}
