import { maybe, readJson } from '../protocol/json.ts';
import type { Read } from '../protocol/json.ts';
import { variableFields } from '../protocol/rooms.ts';
import type { Variable } from '../protocol/rooms.ts';

type Fields = typeof variableFields;
type ValueOf<Name> = Name extends keyof Fields ? Read<Fields[Name]> : unknown;

/** The named variables of a room or a user. A Map, because the names come from the wire. */
export class Variables {
  private readonly _values = new Map<string, unknown>();

  setVariables(list: readonly Variable[]): void {
    for (const [name, , value] of list) this.setVariable(name, value);
  }

  setVariable(name: string, value: unknown): void {
    const field = Object.hasOwn(variableFields, name) && variableFields[name as keyof Fields];
    this._values.set(name, field ? readJson(maybe<unknown, unknown>(field), value, `variable ${name}`) : value);
  }

  getVariable<Name extends string>(name: Name): ValueOf<Name> | undefined {
    return this._values.get(name) as ValueOf<Name> | undefined;
  }
}

type Named<Names> = { [P in keyof Names]: ValueOf<Names[P]> | undefined };

/** A base class with a property for each of these variables; one that the server hasn't sent is undefined. */
export function withVariables<Names extends Record<string, string>>(names: Names): new () => Variables & Named<Names> {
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
