/** For a controller that is still being built: answers every call with nothing. It goes when the real one is there. */
export function standIn<T extends object>(members: Partial<T> = {}): T {
  return new Proxy(members, {
    get: (target, key) => (key in target ? target[key as keyof typeof target] : () => undefined),
  }) as T;
}
