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
      GAME: { GENERAL: number };
      EnumType?: Record<string, unknown>;
    };
    GeneralResources?: MiniGameLists;
    TaiXiuResources?: MiniGameLists;
    MiniSlotResources?: MiniGameLists;
    MiniPokerResources?: MiniGameLists;
  }
}

/** The lists of one mini game, such as `TaiXiuResources` for the id in `TaiXiuConfig`, or else the general ones. */
export function configuredLists(gameId: number): MiniGameLists {
  const sections = Configs as unknown as Record<string, MiniGameLists & { GameID?: number }>;
  const name = Object.keys(sections).find((key) => sections[key]?.GameID === gameId) ?? 'GeneralConfig';
  return sections[name.replace('Config', 'Resources')] ?? {};
}

/** The lists of one mini game with whole addresses, which lead to the app's own files. */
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
