import type { Variable } from '../protocol/open-values.ts';

/** The named variables of a room or a user. A Map, because the names come from the wire. */
export class Variables {
  private readonly _values = new Map<string, unknown>();

  setVariables(list: readonly Variable[]): void {
    for (const [name, , value] of list) this.setVariable(name, value);
  }

  setVariable(name: string, value: unknown): void {
    this._values.set(name, value);
  }

  getVariable<T = unknown>(name: string): T | undefined {
    return this._values.get(name) as T | undefined;
  }
}

/** The list that a variable holds as JSON text, without its gaps; empty when the text is no list. */
export function parseList<T>(text: unknown): T[] {
  if (typeof text !== 'string' || text === '') return [];
  try {
    const list: unknown = JSON.parse(text);
    return Array.isArray(list) ? (list as T[]).filter((entry) => entry !== null) : [];
  } catch {
    return [];
  }
}
