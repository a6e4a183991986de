interface Rectangle {
  x: number;
  y: number;
  width: number;
  height: number;
}

/** Rectangles that only touch count as overlapping. */
export function checkCollision(a: Rectangle, b: Rectangle): boolean {
  return a.x <= b.x + b.width && b.x <= a.x + a.width && a.y <= b.y + b.height && b.y <= a.y + a.height;
}

/** For sorting numbers, the smallest or the largest first. */
export const ASC = (a: number, b: number): number => a - b;
export const DESC = (a: number, b: number): number => b - a;

/** In place. */
export function shuffleArray<T>(list: T[]): T[] {
  for (let i = list.length - 1; i > 0; i--) {
    const j = Math.floor(Math.random() * (i + 1));
    [list[i], list[j]] = [list[j]!, list[i]!];
  }
  return list;
}

/** Makes no new list, as the game loops call this often. */
export function removeElementAtIndex(list: unknown[], index: number): boolean {
  if (index < 0 || index >= list.length) return false;
  for (let i = index + 1; i < list.length; i++) list[i - 1] = list[i];
  list.pop();
  return true;
}

export const removeElementFromArray = <T>(list: T[], element: T): boolean =>
  removeElementAtIndex(list, list.indexOf(element));

/**
 * Merges a configuration into another: a member replaces the one before as a whole.
 * Lists are copied, records in them once each; other records are shared with the source.
 */
export function deepCopy(source: object, target: object): void {
  for (const [key, value] of Object.entries(source) as [string, unknown][]) {
    if (typeof value === 'function') continue;
    const isRecordList = Array.isArray(value) && typeof value[0] === 'object';
    const copy = isRecordList ? [...new Set(value)] : Array.isArray(value) ? [...(value as unknown[])] : value;
    Object.assign(target, { [key]: copy });
  }
}

/** Follows property names, given as a list or with dots between them. */
export function getValueObject(object: unknown, path: string | readonly string[]): unknown {
  const names = typeof path === 'string' ? path.split('.').filter(Boolean) : path;
  return names.reduce((value, name) => (value as Record<string, unknown> | undefined)?.[name], object);
}
