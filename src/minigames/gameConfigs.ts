import { Configs } from '../core/Configs.ts';
import type { WinType } from '../rules/mini/slotLines.ts';

export interface MiniGameConfig {
  GameID: number;
  GameAlias: string;
  ServerAndPort: string;
  PathLanguage?: string;
  /** Overrides the general skin for this game. */
  UseSkin?: number | null;
  /** Which of the buttons that open popups are shown. */
  ConfigButton?: Partial<Record<'btnStatistic' | 'btnHistory' | 'btnRank' | 'btnHelp', boolean>>;
}

export interface SpinGameConfig extends MiniGameConfig {
  ListBet?: number[];
}

declare module '../core/Configs.ts' {
  interface Configs {
    TaiXiuConfig: MiniGameConfig;
    /** The delays are in seconds. */
    MiniPokerConfig: SpinGameConfig & { TimeDelayAutoSpinNormal: number; TimeDelayAutoSpinWin: number };
    MiniSlotConfig: SpinGameConfig & { TimeStartAuto: number; LineWin: Record<WinType, number> };
    UrlVersion?: { resourceArgs?: string };
  }

  interface MiniGeneralConfig {
    /** Ids of the host's games over which a veil lies behind an open mini game. */
    EnabledOverlayGames?: number[];
    IsShowGameSameTime?: boolean;
    isShowPercentLoadGame?: boolean;
    LanguageDefault: string;
    PathLanguage: string;
    PrefixWs?: string;
    Skin: { UseSkinId: number; OmbrelSkin: { ID: number } };
  }
}

export const configOf = (gameId: number): MiniGameConfig | undefined =>
  (Object.values(Configs) as (MiniGameConfig | undefined)[]).find((section) => section?.GameID === gameId);

/** Whether the product skin is in use: in general, or for a game that may name a skin of its own. */
export function usesProductSkin(game?: MiniGameConfig): boolean {
  const { UseSkinId, ...skins } = Configs.GeneralConfig.Skin;
  const own = Object.values(skins).find(({ ID }) => ID === game?.UseSkin);
  return (own?.ID ?? UseSkinId) === skins.OmbrelSkin.ID;
}
