import { formCredentials } from './formCredentials.ts';
import { closeDialogs } from './loadDialogs.ts';
import { page } from './page.ts';
import { forgetOrders } from './web/orderOnce.ts';

/** After a sign-out the page keeps nothing of the player: no open dialog, no typed password, no order, no profile. */
export function forgetPlayer(): void {
  formCredentials.keep(undefined);
  forgetOrders();
  Object.assign(page, { VQ_CONFIG: undefined, IS_UPDATE_PROFILE: true, TypeShowPopupLogin: '', CURRENT_SAO: 0 });
  closeDialogs();
}
