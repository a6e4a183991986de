import { AppInfo } from '../../core/AppInfo.ts';
import { ErrorCode } from '../../net/protocol/ErrorCode.ts';
import { platform } from '../../platform/Platform.ts';
import { ClientInstantHelper } from '../../portal/ClientInstantHelper.ts';
import { PurchaseSession } from './PurchaseSession.ts';

let state: 'new' | 'asking' | 'ready' = 'new';

/** Sets the phone's store up once after a sign-in, and opens the purchase of coins. */
export const PurchaseHelper = {
  /** The lobby calls it at every refresh; purchases that are still open are reported then. */
  updateStore(): void {
    if (state === 'ready') PurchaseHelper.refreshStore();
    if (state !== 'new') return;
    state = 'asking';
    ClientInstantHelper.GetProductIapInstant(
      ({ Code, Data }) => {
        if (Code !== ErrorCode.WEBHelper.SUCCESS || !Data) return;
        state = 'ready';
        PurchaseSession.initStore(Data.map(({ ProductID, Amount }) => ({ id: ProductID, amount: Amount })));
      },
      () => {
        if (state === 'asking') state = 'new';
      },
    );
  },

  refreshStore(): void {
    platform.store?.refresh();
  },

  showDeposit(): void {
    AppInfo.preLoader.popUpController.showPopupPurchase();
  },
};
