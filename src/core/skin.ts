import { PreLoaderConfig } from './PreLoaderConfig.ts';

declare module './PreLoaderConfig.ts' {
  interface PreLoaderConfig {
    Skin: { UseSkinId: number; Ombrel: { ID: number; PathToResource: string } };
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

/** The product's own skin. */
export function isOmbrelSkin(): boolean {
  const { Skin } = PreLoaderConfig;
  return Skin.UseSkinId === Skin.Ombrel.ID;
}

export function isSeason(season: 'LunarYear' | 'Noel'): boolean {
  return !!PreLoaderConfig.EventSkinConfig?.[season];
}
