/**
 * Stands for an object with any members at any depth, beside the known ones. Each call is noted with its path, and
 * returns what `note` does.
 */
export function noteCalls(note: (path: string, values: unknown[]) => unknown, path = '', known: object = {}): unknown {
  return new Proxy(() => undefined, {
    get: (_, name) =>
      // With a `then` it would count as a promise.
      name === 'then' || name in known
        ? Reflect.get(known, name)
        : noteCalls(note, path ? `${path}.${String(name)}` : String(name)),
    apply: (_, _this, values: unknown[]) => note(path, values),
  });
}
