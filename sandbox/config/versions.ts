import { readdirSync, statSync } from 'node:fs';
import { fileURLToPath } from 'node:url';
import type { ConfigRecord } from './ConfigPart.ts';

interface Entry {
  name: string;
  version: string;
}

/** The resource lists as the configuration names them, and the member of the version list that each belongs to. */
const members: Record<string, string> = {
  Atlas: 'Atlas',
  AtlasLocal: 'Atlas',
  Spine: 'Spine',
  Spines: 'Spine',
  Font: 'Fonts',
  Fonts: 'Fonts',
  Sounds: 'Sounds',
  Textures: 'Textures',
  BitmapFonts: 'BitmapFonts',
};

/**
 * Every kind of resource gets the same list: all that the configuration names. The version follows the sandbox's
 * source files, so an edit there reaches a phone that has the old picture in its cache.
 */
export function versionList(config: ConfigRecord): Record<string, Entry[]> {
  const list: Record<string, Entry[]> = {};
  for (const member of Object.values(members)) list[member] = [];
  collect(config, list, artVersion());
  return list;
}

function collect(record: ConfigRecord, list: Record<string, Entry[]>, version: string): void {
  for (const [key, value] of Object.entries(record)) {
    if (Array.isArray(value)) {
      const entries = list[members[key] ?? ''];
      for (const path of entries ? value.filter((item) => typeof item === 'string') : []) {
        const name = versionName(path);
        if (!entries?.some((entry) => entry.name === name)) entries?.push({ name, version });
      }
    } else if (typeof value === 'object' && value !== null) {
      collect(value as ConfigRecord, list, version);
    }
  }
}

/** All pages of a pack share one version. */
function versionName(path: string): string {
  const file = path.slice(path.lastIndexOf('/') + 1);
  return file.replace(/\.[^.]*$/, '').replace(/(Pack|-).*$/, '');
}

let version: string | undefined;

/** Asked for once: the code that draws is the one that was there at start. */
function artVersion(): string {
  version ??= newestArt();
  return version;
}

function newestArt(): string {
  const folder = fileURLToPath(new URL('../', import.meta.url));
  const times = readdirSync(folder, { recursive: true, encoding: 'utf8' }).map(
    (file) => statSync(folder + file, { throwIfNoEntry: false })?.mtimeMs ?? 0,
  );
  return Math.round(Math.max(0, ...times)).toString(36);
}
