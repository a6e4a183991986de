import { AppInfo } from '../../core/AppInfo.ts';
import { ErrorCode } from '../../net/protocol/ErrorCode.ts';
import { platform } from '../../platform/Platform.ts';
import { ClientInstantHelper } from '../../portal/ClientInstantHelper.ts';
import type { StoreProductRecord } from '../../portal/ClientInstantHelper.ts';
import type { ReplyCallback } from '../../portal/web/callApi.ts';
import { PurchaseSession } from './PurchaseSession.ts';

let state: 'new' | 'asking' | 'ready' = 'new';

/** Sets the phone's store up once after a sign-in, and opens the purchase of coins. */
export const PurchaseHelper = {
  /** The lobby calls it at every refresh. */
  updateStore(): void {
    PurchaseHelper.refreshStore();
    if (state !== 'new') return;
    state = 'asking';
    PurchaseHelper.askPackages(undefined, () => {
      if (state === 'asking') state = 'new';
    });
  },

  /** The store learns of the packages before anybody can tap one. */
  askPackages(onReply?: ReplyCallback<StoreProductRecord[]>, onEnd?: () => void): void {
    ClientInstantHelper.GetProductIapInstant((reply) => {
      if (reply.Code === ErrorCode.WEBHelper.SUCCESS && reply.Data) {
        state = 'ready';
        PurchaseSession.initStore(reply.Data.map(({ ProductID, Amount }) => ({ id: ProductID, amount: Amount })));
      }
      onReply?.(reply);
    }, onEnd);
  },

  refreshStore(): void {
    platform.store?.refresh();
    PurchaseSession.sendOpen();
  },

  showDeposit(): void {
    AppInfo.preLoader.popUpController.showPopupPurchase();
  },
};
