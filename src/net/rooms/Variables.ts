import { readJson } from '../protocol/json.ts';
import type { JsonField, Read } from '../protocol/json.ts';
import type { Variable } from '../protocol/rooms.ts';

/** What a room or a user is told by name. */
interface Variables {
  setVariables(list: readonly Variable[]): void;
  setVariable(name: string, value: unknown): void;
  getVariable(name: string): unknown;
}
type Properties<Fields> = { [P in keyof Fields]: Read<Fields[P]> };

/** A base class with a property for each of these variables. Others are kept as they come. */
export function withVariables<Fields extends Record<string, JsonField<unknown, unknown>>>(
  fields: Fields,
): new () => Variables & Properties<Fields> {
  const byName = new Map(Object.values(fields).map((field) => [field.name, field]));

  class NamedVariables implements Variables {
    /** A Map, because the names come from the wire. */
    private readonly _values = new Map<string, unknown>();

    setVariables(list: readonly Variable[]): void {
      for (const [name, , value] of list) this.setVariable(name, value);
    }

    setVariable(name: string, value: unknown): void {
      const field = byName.get(name);
      this._values.set(name, field ? readJson(field, value, `variable ${name}`) : value);
    }

    getVariable(name: string): unknown {
      return this._values.has(name) ? this._values.get(name) : byName.get(name)?.none?.();
    }
  }
  for (const [property, { name = property }] of Object.entries(fields)) {
    Object.defineProperty(NamedVariables.prototype, property, {
      get(this: Variables) {
        return this.getVariable(name);
      },
      set(this: Variables, value: unknown) {
        this.setVariable(name, value);
      },
    });
  }
  return NamedVariables as never;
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
