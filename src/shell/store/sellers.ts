import { PreLoaderConfig } from '../../core/PreLoaderConfig.ts';
import { platform } from '../../platform/Platform.ts';
import type { StoreProductRecord } from '../../portal/ClientInstantHelper.ts';
import { ClientWebHelper } from '../../portal/ClientWebHelper.ts';
import type { ReplyCallback } from '../../portal/web/callApi.ts';
import { PurchaseHelper } from './PurchaseHelper.ts';
import { PurchaseSession } from './PurchaseSession.ts';

/** A way to buy coins, with a tab of its own. */
export interface Seller {
  /** The key of the tab's text. */
  readonly text: string;
  isHere(): boolean;
  /** What it sells in the popup; without it a page opens above the canvas. */
  readonly packages?: {
    ask(onReply: ReplyCallback<StoreProductRecord[]>): void;
    readonly buy: (productId: string) => void;
  };
  openPage?(): void;
}

const phoneStore: Seller = {
  text: 'key_iap',
  isHere: () => !platform.isBrowser,
  packages: {
    ask: (onReply) => PurchaseHelper.askPackages(onReply),
    buy: (productId) => PurchaseSession.createSession(productId),
  },
};

export const portalPage: Seller = {
  text: 'key_buy_coins',
  isHere: () => true,
  openPage: () => ClientWebHelper.showDepositBrisaV3(PreLoaderConfig.VersionNumber),
};

export const sellers = [phoneStore, portalPage];
