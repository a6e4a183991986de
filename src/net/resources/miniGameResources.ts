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
    ResourceConfig: { GAME: Record<'GENERAL' | 'TAI_XIU' | 'MINI_SLOT' | 'MINI_POKER', number> };
    GeneralResources?: MiniGameLists;
    TaiXiuResources?: MiniGameLists;
    MiniSlotResources?: MiniGameLists;
    MiniPokerResources?: MiniGameLists;
  }
}

/** The files of one mini game, or of all of them together, by their whole addresses among the app's own files. */
export function getConfigResourceMiniGame(gameId: number): MiniGameLists {
  const { GENERAL, TAI_XIU, MINI_SLOT, MINI_POKER } = Configs.ResourceConfig.GAME;
  const sources = new Map([
    [GENERAL, Configs.GeneralResources],
    [TAI_XIU, Configs.TaiXiuResources],
    [MINI_SLOT, Configs.MiniSlotResources],
    [MINI_POKER, Configs.MiniPokerResources],
  ]);
  const { Atlas, Fonts, Textures, BitmapFonts, Extension } = sources.get(gameId) ?? {};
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
