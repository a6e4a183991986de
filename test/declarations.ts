import { anything } from '../src/net/protocol/json.ts';
import type { JsonField } from '../src/net/protocol/json.ts';

export type Declaration = JsonField<unknown, unknown>;
export type Json = Record<string, unknown>;

const modules = import.meta.glob<Json>(['../src/net/protocol/*.ts', '!**/*.test.ts'], { eager: true });

const isObject = (value: unknown): value is Json => typeof value === 'object' && value !== null;
/** Fields of binary messages have a size. */
const isDeclaration = (value: unknown): value is Declaration =>
  isObject(value) && typeof value['read'] === 'function' && !('size' in value);

function declarationsIn(value: unknown, path: string): [string, Declaration][] {
  if (isDeclaration(value)) return [[path, value]];
  if (!isObject(value)) return [];
  return Object.entries(value).flatMap(([name, inner]) => declarationsIn(inner, `${path}.${name}`));
}

/** All that the protocol files declare, by file and name. */
export const declarations = Object.entries(modules)
  .filter(([path]) => !path.endsWith('/json.ts'))
  .flatMap(([path, module]) => declarationsIn(module, path.split('/').at(-1)!.replace('.ts', '')));

const plainValues = [1, 'a', '1,2,3', '1,1,1,1,1,1,1,1,1', true, 3, '0,0', {}];
const lengths = Array.from({ length: 14 }, (_, i) => i + 1);

function accepts(field: Declaration, value: unknown): boolean {
  try {
    return field.read(value, 'sample') !== undefined;
  } catch {
    return false;
  }
}

/** A message that can be read, with a value in each of its fields. */
export function sampleOf(field: Declaration): unknown {
  const { fields, entry } = field;
  if (Array.isArray(fields)) return fields.map(sampleOf);
  if (fields) return Object.fromEntries(fieldsOf(field).map(([name, own]) => [name, sampleOf(own)]));
  if (field.read === anything.read) return 'a';
  const listsOf = (one: unknown): unknown[][] => lengths.map((length) => Array<unknown>(length).fill(one));
  const candidates = entry ? [sampleOf(entry), ...plainValues].flatMap(listsOf) : plainValues;
  return candidates.find((value) => accepts(field, value));
}

/** What a server writes that fills every field, where another one leaves it out. Null where 0 would say something. */
export function zeroOf(field: Declaration): unknown {
  if (!field.none) return 0;
  const nothing = field.none();
  if (nothing !== undefined || !field.fields) return nothing ?? null;
  return Object.fromEntries(fieldsOf(field).map(([name, own]) => [name, zeroOf(own)]));
}

/** The fields of a record by their names in the message. */
export const fieldsOf = ({ fields }: Declaration): [name: string, field: Declaration][] =>
  Object.entries(fields ?? {}).map(([key, own]) => [own.name ?? key, own]);

/** The records within a declaration. */
export function recordsIn(field: Declaration): Declaration[] {
  const inner = [...Object.values(field.fields ?? {}), ...(field.entry ? [field.entry] : [])] as Declaration[];
  return [...(field.fields && !Array.isArray(field.fields) ? [field] : []), ...inner.flatMap(recordsIn)];
}

const records = declarations.flatMap(([, declaration]) => recordsIn(declaration)).map(fieldsOf);
const kinds = new Map<string, ReturnType<typeof fieldsOf>>();

/** The fields that a record of a message lacks, judged by those that it has. */
export function missingFields(record: Json): ReturnType<typeof fieldsOf> {
  const names = Object.keys(record).filter((name) => name !== 'cmd');
  const fits = (fields: ReturnType<typeof fieldsOf>): boolean =>
    names.every((name) => fields.some(([own]) => own === name)) &&
    fields.every(([name, { none }]) => none || names.includes(name));
  const kind = names.join();
  if (!kinds.has(kind)) kinds.set(kind, names.length > 0 ? records.filter(fits).flat() : []);
  return kinds.get(kind)!.filter(([name]) => !(name in record));
}
