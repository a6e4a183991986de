import type { Portal } from '../Portal.ts';
import { mergeConfig, overrideConfig } from './ConfigPart.ts';
import type { ConfigRecord } from './ConfigPart.ts';
import { miniConfigParts, preLoaderConfigParts } from './index.ts';

const parts = { app: preLoaderConfigParts, mini: miniConfigParts };
const merged = new Map<string, string>();

/** A configuration file with what was ordered for this portal. To merge the parts takes long, so it is done once. */
export function configOf({ addresses, overrides }: Portal, file: keyof typeof parts): ConfigRecord {
  const key = JSON.stringify([file, addresses]);
  const text = merged.get(key) ?? JSON.stringify(mergeConfig(parts[file], addresses));
  merged.set(key, text);
  return overrideConfig(JSON.parse(text) as ConfigRecord, overrides[file]);
}
