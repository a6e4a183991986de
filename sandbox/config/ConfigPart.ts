import type { SocketName } from '../sockets/index.ts';

export type ConfigRecord = Record<string, unknown>;

/** An area's share of a configuration file: plain data, or a function of the servers' addresses ("127.0.0.1:port"). */
export type ConfigPart = ConfigRecord | ((servers: Record<SocketName, string>) => ConfigRecord);

/** Records merge key by key, lists grow by the entries that are new, and for anything else the later part wins. */
export function mergeConfig(parts: readonly ConfigPart[], servers: Record<SocketName, string>): ConfigRecord {
  const merged: ConfigRecord = {};
  for (const part of parts) mergeInto(merged, typeof part === 'function' ? part(servers) : part);
  return merged;
}

function mergeInto(target: ConfigRecord, source: ConfigRecord): void {
  for (const [key, value] of Object.entries(source)) {
    const before = target[key];
    if (Array.isArray(before) && Array.isArray(value)) {
      target[key] = [...before, ...value.filter((entry) => !before.includes(entry))];
    } else if (isRecord(value)) {
      const inner = isRecord(before) ? before : {};
      target[key] = inner;
      mergeInto(inner, value);
    } else {
      target[key] = Array.isArray(value) ? [...value] : value;
    }
  }
}

/** Writes `keys` into `config` and returns it. Records change key by key; a list replaces the whole list. */
export function overrideConfig(config: ConfigRecord, keys: ConfigRecord): ConfigRecord {
  for (const [key, value] of Object.entries(keys)) {
    const before = Object.hasOwn(config, key) ? config[key] : undefined;
    config[key] = isRecord(value) ? overrideConfig(isRecord(before) ? before : {}, value) : value;
  }
  return config;
}

function isRecord(value: unknown): value is ConfigRecord {
  return typeof value === 'object' && value !== null && !Array.isArray(value);
}
