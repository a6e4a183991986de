import { Configs } from '../../core/Configs.ts';
import { paths } from './paths.ts';

export interface MiniGameLists {
  Atlas?: string[];
  Fonts?: string[];
  Textures?: string[];
  BitmapFonts?: string[];
  /** Only the lists that all mini games share have it. */
  Extension?: { Atlas?: string[] };
}

declare module '../../core/Configs.ts' {
  interface Configs {
    ResourceConfig: {
      GAME: Record<'GENERAL' | 'TAI_XIU' | 'MINI_SLOT' | 'MINI_POKER', number>;
      EnumType?: Record<string, unknown>;
    };
    GeneralResources?: MiniGameLists;
    TaiXiuResources?: MiniGameLists;
    MiniSlotResources?: MiniGameLists;
    MiniPokerResources?: MiniGameLists;
  }
}

/** The lists of one mini game, or the general ones, as the configuration writes them. */
export function configuredLists(gameId: number): MiniGameLists {
  const { GENERAL, TAI_XIU, MINI_SLOT, MINI_POKER } = Configs.ResourceConfig.GAME;
  const sources = new Map([
    [GENERAL, Configs.GeneralResources],
    [TAI_XIU, Configs.TaiXiuResources],
    [MINI_SLOT, Configs.MiniSlotResources],
    [MINI_POKER, Configs.MiniPokerResources],
  ]);
  return sources.get(gameId) ?? {};
}

/** The same files by their whole addresses among the app's own files. */
export function getConfigResourceMiniGame(gameId: number): MiniGameLists {
  const { Atlas, Fonts, Textures, BitmapFonts, Extension } = configuredLists(gameId);
  return {
    Atlas: addresses(Atlas),
    Fonts: addresses(Fonts),
    Textures: addresses(Textures),
    BitmapFonts: addresses(BitmapFonts),
    Extension: { Atlas: addresses(Extension?.Atlas) },
  };
}

const addresses = (entries: string[] = []): string[] =>
  entries.filter(Boolean).map((entry) => paths.appResources() + entry);
