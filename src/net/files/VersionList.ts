export const resourceTypes = {
  atlas: { folder: 'Atlas', member: 'Atlas' },
  skeleton: { folder: 'Spine', member: 'Spine' },
  font: { folder: 'Font', member: 'Fonts' },
  sound: { folder: 'Sound', member: 'Sounds' },
  texture: { folder: 'Texture', member: 'Textures' },
  bitmapFont: { folder: 'BitmapFont', member: 'BitmapFonts' },
} as const;

export type ResourceType = keyof typeof resourceTypes;

interface VersionEntry {
  name: string;
  version: unknown;
}

/** The versions of a kind's files. The server publishes one, the phone keeps that of the files it holds. */
export type VersionList = { [member: string]: VersionEntry[] | undefined };

export function parseVersionList(text: string): VersionList | undefined {
  try {
    const value: unknown = JSON.parse(text);
    if (typeof value !== 'object' || value === null || Array.isArray(value)) return undefined;
    const lists = Object.entries(value).filter((member): member is [string, unknown[]] => Array.isArray(member[1]));
    return Object.fromEntries(lists.map(([member, entries]) => [member, entries.filter(isEntry)]));
  } catch {
    return undefined;
  }
}

const isEntry = (value: unknown): value is VersionEntry => typeof (value as VersionEntry | null)?.name === 'string';

function find(list: VersionList | undefined, type: ResourceType, name: string): VersionEntry | undefined {
  return list?.[resourceTypes[type].member]?.find((entry) => entry.name === name);
}

/** The copy on the phone may be used only when both lists give the name the very same version. */
export function isFresh(
  phone: VersionList | undefined,
  server: VersionList | undefined,
  type: ResourceType,
  name: string,
): boolean {
  const held = find(phone, type, name);
  const published = find(server, type, name);
  return held !== undefined && published !== undefined && held.version === published.version;
}

/** Takes over the server's version for what was saved; the rest keeps its old one, and so stays stale. */
export function withSaved(
  phone: VersionList | undefined,
  server: VersionList,
  isSaved: (type: ResourceType, name: string) => boolean,
): VersionList {
  const merged: VersionList = {};
  for (const type of Object.keys(resourceTypes) as ResourceType[]) {
    const { member } = resourceTypes[type];
    const published = server[member] ?? [];
    const taken = published.filter((entry) => isSaved(type, entry.name));
    const kept = (phone?.[member] ?? []).filter((entry) => !taken.some((other) => other.name === entry.name));
    merged[member] = [...kept, ...taken];
  }
  return merged;
}
