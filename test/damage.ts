/** `undefined` takes the field out. */
export const BROKEN_VALUES = [undefined, null, 'x', [{}], -1e30];

type Path = string[];

/** The ways to a value and to all within it; of a list, to its first item. */
export function pathsIn(value: unknown, path: Path = []): Path[] {
  if (typeof value !== 'object' || value === null) return [path];
  const names = Object.keys(value).slice(0, Array.isArray(value) ? 1 : undefined);
  return [path, ...names.flatMap((name) => pathsIn((value as Record<string, unknown>)[name], [...path, name]))];
}

export function damaged(value: unknown, [name, ...rest]: Path, broken: unknown): unknown {
  if (name === undefined) return broken;
  const copy = structuredClone(value) as Record<string, unknown>;
  copy[name] = damaged(copy[name], rest, broken);
  return copy;
}
