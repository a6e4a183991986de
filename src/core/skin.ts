import { PreLoaderConfig } from './PreLoaderConfig.ts';

declare module './PreLoaderConfig.ts' {
  interface PreLoaderConfig {
    /** The skin in use is the entry that equals `CurrentDomain`. */
    DomainConfig?: { CurrentDomain?: string; A?: string; C?: string; D?: string };
    /** Decorations of a season. */
    EventSkinConfig?: { LunarYear?: boolean; Noel?: boolean };
  }
}

export function isSkin(skin: 'A' | 'C' | 'D'): boolean {
  const { DomainConfig: domains } = PreLoaderConfig;
  return domains?.CurrentDomain !== undefined && domains.CurrentDomain === domains[skin];
}

export function isSeason(season: 'LunarYear' | 'Noel'): boolean {
  return !!PreLoaderConfig.EventSkinConfig?.[season];
}
