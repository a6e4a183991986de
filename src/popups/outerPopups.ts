import type { Popup, PopupOwner } from '../core/ports/popups.ts';
import type { TablePopups } from './table/tablePopups.ts';

type Make<P extends Popup = Popup> = (owner: PopupOwner) => P & { init(): void };

/** The popups of the floors above, and those of table games. */
export interface OuterPopups extends TablePopups {
  /** The purchase of coins. */
  popupPurchase: Make;
  popupUserInfoForStyle: Make<
    Popup & {
      show(userId: number): void;
      /** Told of an uploaded picture: its new address, empty when it failed, and the portal's message. */
      updateAvatar(link: string, message: string): void;
    }
  >;
  /** The fish room's statistics. */
  popupUserLeaveGame: Make<
    Popup & { showStatistical(onAgree?: () => void, onDisagree?: () => void): void; showRatio(): void }
  >;
  popupDailyBonus: Make<Popup & { show(data: unknown): void }>;
  popupRankDefender: Make<Popup & { show(isVipRoom: boolean): void }>;
}

/** Their factories. Whoever brings a popup registers it: the floors above at start, a game when its code has come. */
export const outerPopups: Partial<OuterPopups> = {};
