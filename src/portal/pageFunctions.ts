type PageFunction = (...values: unknown[]) => unknown;

const find = (name: string): unknown =>
  name.split('.').reduce<unknown>((owner, key) => (owner as Record<string, unknown> | undefined)?.[key], globalThis);

/** Calls a function that the shown page may have brought ("refeshInboxCaptcha", "EventSubmitCode.OnBegin"); a missing one is skipped. */
export function callPage(name: string, ...values: unknown[]): unknown {
  const found = find(name);
  if (typeof found !== 'function') return undefined;
  const owner = name.includes('.') ? find(name.slice(0, name.lastIndexOf('.'))) : globalThis;
  return (found as PageFunction).apply(owner, values);
}

/** A callback that looks the function up when it runs. */
export const callPageLater =
  (name: string) =>
  (...values: unknown[]): void =>
    void callPage(name, ...values);
