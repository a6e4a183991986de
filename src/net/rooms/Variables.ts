import type { Variable } from '../protocol/rooms.ts';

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

/** The name of a variable, with the type of its value. */
type VariableName<T> = string & { readonly value: T };

export const variable = <T = unknown>(name: string): VariableName<T> => name as VariableName<T>;

type Named<Names> = { [P in keyof Names]: Names[P] extends VariableName<infer T> ? T | undefined : never };

/** A base class with a property for each of these variables; one that the server hasn't sent is undefined. */
export function withVariables<Names extends Record<string, VariableName<unknown>>>(
  names: Names,
): new () => Variables & Named<Names> {
  class NamedVariables extends Variables {}
  for (const [property, name] of Object.entries(names)) {
    Object.defineProperty(NamedVariables.prototype, property, {
      get(this: Variables) {
        return this.getVariable(name);
      },
      set(this: Variables, value: unknown) {
        this.setVariable(name, value);
      },
    });
  }
  return NamedVariables as new () => Variables & Named<Names>;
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
